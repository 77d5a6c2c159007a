import type {PickedFile} from '@/platform/mediaPicker/contract'

/** An entry of a picker. */
export type Choice = {id: string; name: string}

/** From the top of the catalogue down: each one depends on those before it. */
export const LEVELS = ['category', 'brand', 'server', 'group'] as const
export type Level = (typeof LEVELS)[number]

/** A product's place in the catalogue. */
export type Placement = Record<Level, Choice>

/** A stored picture has its id as `name` and its address as `file`; a new one its uri and the pick. */
export type ImageSlot = {name: string; file: string | PickedFile}

export type VariationEntry = {
  /** Only of a variation that the server has. */
  id?: string
  name: string
  /** The seller typed the name, and did not pick one of the group's. */
  checked: boolean
  image: ImageSlot[]
  instant: boolean
  tenMinutes: boolean
  price: string
  stock: string
  /** What a stored variation had left when the form was opened. */
  loadedStock?: string
  voucher: string[]
  /** The seller has been to the stored codes since `voucher` was loaded. */
  hasManagedCodes?: boolean
  /** False for an hour after Proses Kilat was switched off. */
  isKilatUpdatable?: boolean
}

export type ProductDraft = {
  /** Only of a stored product, and only once it has arrived. */
  productId?: string
  name: string
  /** What is posted: a stored description keeps its HTML until the seller types. */
  description: string
  /** What the field shows. */
  descriptionText: string
  placement: Partial<Placement>
  variations: VariationEntry[]
  /** The ids of the stored pictures that the seller has removed, in that order. */
  deletedImages: string[]
  /** The ids of the pictures that were stored when the draft was begun. */
  loadedImages: string[]
}

export type CompleteDraft = ProductDraft & {placement: Placement}

/** Stands in for the answer when the form was left before its post: nothing went out. */
export const NOT_POSTED = {status: false}
