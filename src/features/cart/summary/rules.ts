type Labelled = {status_product_instant?: unknown; status_product_tenmin?: unknown}

/**
 * Whether the products include Instant and Proses Kilat goods, for the text that explains the
 * service fee. A product whose record doesn't say counts as both, so that a charged fee is always
 * explained.
 */
export const servicesOf = (lines: Labelled[]) => ({
  containInstant: lines.some(line => String(line.status_product_instant) !== '0'),
  containKilat: lines.some(line => String(line.status_product_tenmin) !== '0'),
})
