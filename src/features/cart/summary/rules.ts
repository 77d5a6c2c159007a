type Labelled = {status_product_instant?: unknown; status_product_tenmin?: unknown}

/**
 * Whether the service fee may be charged for Instant or for Proses Kilat products. Only the value
 * "0" means no. A missing value means yes here, but no in `badgeOf`.
 */
export const servicesOf = (lines: Labelled[]) => ({
  containInstant: lines.some(line => String(line.status_product_instant) !== '0'),
  containKilat: lines.some(line => String(line.status_product_tenmin) !== '0'),
})
