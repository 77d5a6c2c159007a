export type Checkout = {ticket: string; productId: string; isPaid: boolean}

export const createQuellipState = () => ({
  /** Sign-in tokens by ticket. The pages hand the ticket on, so the token is never written out. */
  tickets: new Map<string, string>(),
  /** By the code in the checkout form, which lets a form that is sent twice pay only once. */
  checkouts: new Map<string, Checkout>(),
})
