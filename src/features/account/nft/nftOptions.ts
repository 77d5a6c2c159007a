/** The lists of NFTs that a member can look at. */
export const types = ['Collected', 'Created', 'Favorited', 'Listing', 'Offers', 'Sales'] as const

export const sortBy = [
  'Popular',
  'Newest',
  'Oldest',
  'Highest Floor Price',
  'Lowest Floor Price',
] as const
