export type Checkout = {ticket: string; productId: string; isPaid: boolean}

export const createQuellipState = () => ({
  /**
   * The members' session tokens, each by a random ticket. The links in the pages have the ticket in
   * place of the token, so that no page contains a token.
   */
  tickets: new Map<string, string>(),
  /**
   * By the code in the checkout form. If the same form is sent twice, its code shows that it is
   * already paid.
   */
  checkouts: new Map<string, Checkout>(),
})
