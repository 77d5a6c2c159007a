type Labelled = {status_product_instant?: unknown; status_product_tenmin?: unknown}

/**
 * Whether the products include Instant and Proses Kilat goods. Missing data counts as a yes, so
 * that the service fee is always explained.
 */
export const servicesOf = (lines: Labelled[]) => ({
  containInstant: lines.some(line => String(line.status_product_instant) !== '0'),
  containKilat: lines.some(line => String(line.status_product_tenmin) !== '0'),
})
