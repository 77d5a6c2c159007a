const COLLAPSED_HISTORY_LENGTH = 3

/** Adds the name of an opened search result at the end of the search history. */
export const withEntry = (history: string[], entry: string) =>
  entry && !history.includes(entry) ? [...history.filter(Boolean), entry] : history

/** The entries of the search history to show, newest first. */
export const listedHistory = (history: string[], isExpanded: boolean) =>
  history.slice(isExpanded ? 0 : -COLLAPSED_HISTORY_LENGTH).reverse()

export const countText = (total: number, query: string) =>
  query ? `${total} produk ditemukan untuk "${query}"` : `${total} produk ditemukan`
