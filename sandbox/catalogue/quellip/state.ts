export const createQuellipState = () => ({
  /**
   * The members' session tokens, each by a random ticket. The links in the pages have the ticket in
   * place of the token, so that no page contains a token.
   */
  tickets: new Map<string, string>(),
  /** The ticket and the product of each paid checkout, which Back may open again. */
  paidCheckouts: new Set<string>(),
})
