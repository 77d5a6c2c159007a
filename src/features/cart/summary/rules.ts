type Labelled = {status_product_instant?: unknown; status_product_tenmin?: unknown}

/**
 * The services that the fee may be charged for. Unlike `badgeOf`, it counts every value except "0",
 * even a missing one.
 */
export const servicesOf = (lines: Labelled[]) => ({
  containInstant: lines.some(line => String(line.status_product_instant) !== '0'),
  containKilat: lines.some(line => String(line.status_product_tenmin) !== '0'),
})
