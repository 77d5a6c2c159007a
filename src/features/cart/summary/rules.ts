type Labelled = {status_product_instant?: unknown; status_product_tenmin?: unknown}

/** Which services the fee is charged for. Unlike for the badges, whatever is not "0" counts. */
export const servicesOf = (lines: Labelled[]) => ({
  containInstant: lines.some(line => String(line.status_product_instant) !== '0'),
  containKilat: lines.some(line => String(line.status_product_tenmin) !== '0'),
})
