export type Checkout = {ticket: string; productId: string; isPaid: boolean}

export const createQuellipState = () => ({
  /**
   * Sign-in tokens by ticket. The pages' links carry the ticket, so that no page contains a token.
   */
  tickets: new Map<string, string>(),
  /**
   * By the code in the checkout form. Thanks to the code, a form that is sent twice pays only once.
   */
  checkouts: new Map<string, Checkout>(),
})
