type Labelled = {status_product_instant?: unknown; status_product_tenmin?: unknown}

/**
 * The services for which the fee is charged. A product without this information counts as Instant
 * and as Proses Kilat, so that a charged fee never lacks its explanation.
 */
export const servicesOf = (lines: Labelled[]) => ({
  containInstant: lines.some(line => String(line.status_product_instant) !== '0'),
  containKilat: lines.some(line => String(line.status_product_tenmin) !== '0'),
})
