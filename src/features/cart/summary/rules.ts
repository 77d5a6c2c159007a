type Labelled = {status_product_instant?: unknown; status_product_tenmin?: unknown}

/** The services that the service fee may be for. Unlike in `badgeOf`, a missing value means yes. */
export const servicesOf = (lines: Labelled[]) => ({
  containInstant: lines.some(line => String(line.status_product_instant) !== '0'),
  containKilat: lines.some(line => String(line.status_product_tenmin) !== '0'),
})
