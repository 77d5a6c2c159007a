export type Review = {
  id: string
  productId: string
  /** A whole number from 1 to 5. */
  stars: number
  text: string
  /** The photo is a path below the server's origin. */
  author: {name: string; photo: string}
  /** A server time, such as "2025-03-01 14:05:00". */
  created: string
}
