import type {PickedFile} from '@/platform/mediaPicker/contract'

/** An entry of a picker. */
export type Choice = {id: string; name: string}

/** Each level's choices depend on those made at the levels before it. */
export const LEVELS = ['category', 'brand', 'server', 'group'] as const
export type Level = (typeof LEVELS)[number]

/** A product's place in the catalogue. */
export type Placement = Record<Level, Choice>

/**
 * A variation's picture. Saved: `name` is the id, `file` the URL. New: `name` is the uri of `file`.
 */
export type ImageSlot = {name: string; file: string | PickedFile}

/** The part of a variation that can also change outside of the editor, such as by a sale. */
export type Goods = {instant: boolean; tenMinutes: boolean; price: string; stock: string}

export type VariationEntry = Goods & {
  /** Absent until the variation is saved on the server. */
  id?: string
  name: string
  /** The seller typed the name instead of picking one from the group's list. */
  checked: boolean
  image: ImageSlot[]
  /**
   * What the server had for this variation when the form was opened. If a value differs from the
   * loaded one, or no loaded one is kept (`afterLostAnswer`), the seller has changed it.
   */
  loaded?: Partial<Goods>
  voucher: string[]
  /**
   * The seller has opened the server's list of codes since `voucher` was loaded, and may have
   * changed it.
   */
  hasManagedCodes?: boolean
  /** False for an hour after Proses Kilat was switched off. */
  isKilatUpdatable?: boolean
}

export type ProductDraft = {
  /** Absent for a new product, and while a saved one is still loading. */
  productId?: string
  name: string
  /**
   * What is sent to the server. A description that was loaded keeps its HTML until the seller
   * types.
   */
  description: string
  /** The description as the field shows it, without HTML. */
  descriptionText: string
  /**
   * The `descriptionText` that the server had when the form was opened. If the two differ, the
   * seller has changed the description.
   */
  loadedText?: string
  placement: Partial<Placement>
  variations: VariationEntry[]
  /** The names of all variations that this form has had, also of those that the seller deleted. */
  variationNames: string[]
  /** The names of the variations that the server had when the form was opened. */
  storedNames: string[]
  /** The ids of the saved pictures that the seller has removed. */
  deletedImages: string[]
  /** The ids of the pictures that the server had when the form was opened. All others are new. */
  loadedImages: string[]
}

export type CompleteDraft = ProductDraft & {placement: Placement}

/** The result of a save that was never sent, because the seller had already left the form. */
export const NOT_POSTED = {status: false}
