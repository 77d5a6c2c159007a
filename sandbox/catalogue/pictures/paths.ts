export const PICTURES_PATH = '/uploads/catalogue'

export const PICTURE_KINDS = [
  'category',
  'brand',
  'brand-banner',
  'store',
  'product',
  'product-slide',
  'banner',
  'event',
  'section-banner',
  'rail',
  'tile',
  'snapshot',
  'still',
] as const

export type PictureKind = (typeof PICTURE_KINDS)[number]

/** Each variant is drawn in this many ways, so that rival offers don't all look alike. */
export const PRODUCT_LOOKS = 4

/** After its first picture, the gallery of a product shows up to this many more. */
export const PRODUCT_SLIDES = 4

/** Each game has this many snapshots, which members post in the hub. */
export const SNAPSHOT_LOOKS = 5

export const picturePath = (kind: PictureKind, id: string) => `${PICTURES_PATH}/${kind}/${id}.webp`
