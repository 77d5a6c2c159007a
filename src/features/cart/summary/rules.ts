type Labelled = {status_product_instant?: unknown; status_product_tenmin?: unknown}

/** A missing field counts as a yes, so that the text always explains a charged fee. */
export const servicesOf = (lines: Labelled[]) => ({
  containInstant: lines.some(line => String(line.status_product_instant) !== '0'),
  containKilat: lines.some(line => String(line.status_product_tenmin) !== '0'),
})
