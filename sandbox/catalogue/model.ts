/** The colour families that pictures are painted in. */
export type Tone =
  | 'violet'
  | 'indigo'
  | 'ocean'
  | 'teal'
  | 'forest'
  | 'lime'
  | 'amber'
  | 'ember'
  | 'crimson'
  | 'rose'
  | 'steel'

/** What a thing's pictures are drawn from: an emoji's name and a colour family. */
export type Art = {emblem: string; tone: Tone}

export type Category = {id: string; name: string; art: Art; admitsKilat: boolean}

export type Brand = {id: string; name: string; art: Art; isGame: boolean}

/** A game's region. Many brands have none. */
export type Server = {id: string; brandId: string; name: string}

/** One kind of goods of a brand within a category, such as its diamonds or its passes. */
export type Group = {id: string; brandId: string; categoryId: string; name: string; art: Art}

/** One denomination of a group. Many stores sell the same variant, each at its own price. */
export type Variant = {id: string; groupId: string; name: string}

export type Store = {
  id: string
  slug: string
  name: string
  slogan: string
  address: string
  /** The store's first logo is drawn from this. `logo` changes when the owner uploads another. */
  art: Art
  /** Paths below the server's origin. */
  logo: string
  cover: string
  ownerId: string
  /** A closed store's goods can be looked at, but not bought. */
  isOpen: boolean
  /**
   * The store's pages in social networks, by the network's name. Absent until the owner gives one.
   */
  links?: Record<string, string>
}

/**
 * What a seller enters once for all variations of a product. All of them refer to this one object.
 */
export type Parent = {id: string; name: string; description: string}

/**
 * What a member buys: one store's offer of one variant. Its seller sees it as one variation of a
 * product.
 */
export type Product = {
  /** Rises with time, so the newest product has the highest id. */
  id: string
  slug: string
  name: string
  storeId: string
  brandId: string
  categoryId: string
  groupId: string
  variantId: string
  /** Absent when the goods work on every server. */
  serverId?: string
  /** What the buyer pays, in rupiah. */
  price: number
  /** The price without the discount. Equal to `price` if there is no discount. */
  listPrice: number
  stock: number
  /** The smallest quantity that can be ordered. */
  minOrder: number
  sold: number
  /** From 1 to 5, or 0 before the first review. */
  rating: number
  isNew: boolean
  isInstant: boolean
  isKilat: boolean
  serviceMinutes: number
  /** Paths below the server's origin. */
  pictures: readonly string[]
  /** Read it with `parentOf`, which creates it for seeded products. */
  parent?: Parent
  /**
   * When sellers change the price in their list of products, they can't change it there again until
   * this server time.
   */
  priceLockedUntil?: string
  /** After Proses Kilat was switched off, it can't be switched on again until this server time. */
  kilatRestsUntil?: string
}

/** The only category whose goods can be delivered automatically, and so be Instant. */
export const VOUCHER_CATEGORY_ID = '3'

/** Rows by their id, in the order they are listed. */
export type Table<Row> = ReadonlyMap<string, Row>

export const tableOf = <Row extends {id: string}>(rows: Iterable<Row>) =>
  new Map(Array.from(rows, row => [row.id, row]))

/** The row that another row refers to. It throws if there is none: that is a bug in the sandbox. */
export function rowOf<Row>(table: Table<Row>, id: string): Row {
  const row = table.get(id)
  if (!row) throw new Error(`The catalogue has no row with the id "${id}"`)
  return row
}

export const slugOf = (name: string) =>
  name
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
