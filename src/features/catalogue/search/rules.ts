const COLLAPSED_HISTORY_LENGTH = 3

/** The history, oldest first, after a hit was opened. A known entry keeps its place. */
export const withEntry = (history: string[], entry: string) =>
  entry && !history.includes(entry) ? [...history.filter(Boolean), entry] : history

/** The entries to list, newest first. */
export const listedHistory = (history: string[], isExpanded: boolean) =>
  history.slice(isExpanded ? 0 : -COLLAPSED_HISTORY_LENGTH).reverse()

export const countText = (total: number, query: string) =>
  query ? `${total} produk ditemukan untuk "${query}"` : `${total} produk ditemukan`
