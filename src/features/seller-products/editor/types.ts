import type {PickedFile} from '@/platform/mediaPicker/contract'

/** An entry of a picker. */
export type Choice = {id: string; name: string}

/** From the top of the catalogue down: each one depends on those before it. */
export const LEVELS = ['category', 'brand', 'server', 'group'] as const
export type Level = (typeof LEVELS)[number]

/** A product's place in the catalogue. */
export type Placement = Record<Level, Choice>

/**
 * A picture of a variation. For a stored one, `name` is its id and `file` its URL. For a new one,
 * `name` is the uri of the picked `file`.
 */
export type ImageSlot = {name: string; file: string | PickedFile}

export type VariationEntry = {
  /** Absent until the server has stored the variation. */
  id?: string
  name: string
  /** The seller typed the name instead of picking one from the group's list. */
  checked: boolean
  image: ImageSlot[]
  instant: boolean
  tenMinutes: boolean
  price: string
  stock: string
  /** The stock that a stored variation had when the form was opened. */
  loadedStock?: string
  voucher: string[]
  /**
   * The seller has opened the stored codes since `voucher` was loaded, so it may be out of date.
   */
  hasManagedCodes?: boolean
  /** False for an hour after Proses Kilat was switched off. */
  isKilatUpdatable?: boolean
}

export type ProductDraft = {
  /** Absent for a new product, and until a stored one has loaded. */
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

/** Returned in place of an answer when the seller left the form before the product was sent. */
export const NOT_POSTED = {status: false}
