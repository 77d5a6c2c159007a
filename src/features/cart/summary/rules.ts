type Labelled = {status_product_instant?: unknown; status_product_tenmin?: unknown}

/**
 * The services that explain the service fee. A missing value counts as yes, or a charged fee could
 * be left unexplained.
 */
export const servicesOf = (lines: Labelled[]) => ({
  containInstant: lines.some(line => String(line.status_product_instant) !== '0'),
  containKilat: lines.some(line => String(line.status_product_tenmin) !== '0'),
})
