import {isSameText} from '@/core/format/text'

import {MIN_PRICE} from '../../amounts'
import type {Choice, ImageSlot, ProductDraft, VariationEntry} from '../types'

export const MAX_IMAGES = 3
const FEW_CODES = 4

/** The only category whose goods may be made Instant. */
export const VOUCHER_CATEGORY_ID = '3'

export type VariationValues = Pick<
  VariationEntry,
  'checked' | 'image' | 'instant' | 'tenMinutes' | 'price' | 'stock'
> & {
  typedName: string
  pickedName?: Choice
  /**
   * The ids of saved pictures that the seller has removed in this form. If the form is cancelled,
   * the pictures stay.
   */
  removedImages: string[]
}

export const valuesOf = (item?: VariationEntry): VariationValues => ({
  typedName: item?.checked ? item.name : '',
  pickedName: item && !item.checked ? {id: '', name: item.name} : undefined,
  checked: item?.checked ?? false,
  image: item?.image ?? [],
  instant: item?.instant ?? false,
  tenMinutes: item?.tenMinutes ?? false,
  price: item?.price ?? '',
  stock: item?.stock ?? '',
  removedImages: [],
})

/**
 * With Instant, the stock is the number of voucher codes. So switching Instant resets the stock.
 */
export const withInstant = (values: VariationValues, instant: boolean, item?: VariationEntry) => ({
  ...values,
  instant,
  stock: item?.instant === instant ? item.stock : '',
})

export function withoutImage(values: VariationValues, slot: ImageSlot): VariationValues {
  const isStored = typeof slot.file === 'string'
  return {
    ...values,
    image: values.image.filter(each => each !== slot),
    removedImages: isStored ? [...values.removedImages, slot.name] : values.removedImages,
  }
}

export type VariationFacts = {
  values: VariationValues
  /** The variation as it was when the form opened. Absent for a new one. */
  item?: VariationEntry
  /** Voucher codes: typed for a new variation, loaded for a saved one. */
  codes: string[]
  /**
   * How many codes the server has for this variation. Undefined for a new one, and until the count
   * is loaded.
   */
  count?: number
  /**
   * The seller has opened the list of saved codes, and may have changed it since `codes` was
   * loaded.
   */
  hasManagedCodes?: boolean
}

/**
 * `shown` is the stock in the field, and `saved` the one to send. They can differ if voucher codes
 * were sold after the form loaded.
 */
export function stockOf({values, item, codes, count, hasManagedCodes}: VariationFacts) {
  if (!values.instant) return {shown: values.stock, saved: values.stock}

  const listed = codes.length > 0 ? String(codes.length) : ''
  if (!item?.id) return {shown: listed, saved: listed}

  const saved = count === undefined ? values.stock || listed : String(count)
  return {shown: hasManagedCodes ? saved : listed || saved, saved}
}

const nameOf = ({checked, typedName, pickedName}: VariationValues) =>
  checked ? typedName : (pickedName?.name ?? '')

/**
 * A save sends no ids, and the server finds a variation by its name. So two variations of one name
 * would get each other's codes and pictures.
 */
export function nameProblemOf(values: VariationValues, {storedNames, variations}: ProductDraft) {
  const isTaken = (name: string) => isSameText(name, nameOf(values))
  if (variations.some(({name}) => isTaken(name))) {
    return 'Produk ini sudah punya variasi dengan nama ini.'
  }
  if (storedNames.some(isTaken)) return 'Simpan produk dulu, lalu tambahkan variasi ini lagi.'
}

export const isPriceTooLow = (price: string) => price !== '' && Number(price) < MIN_PRICE

export const canSave = (facts: VariationFacts) =>
  nameOf(facts.values) !== '' &&
  facts.values.image.length > 0 &&
  Number(stockOf(facts).shown) > 0 &&
  Number(facts.values.price) >= MIN_PRICE

export function savedEntry(facts: VariationFacts): VariationEntry {
  const {checked, image, instant, tenMinutes, price} = facts.values
  const stock = stockOf(facts).saved
  const name = nameOf(facts.values)
  return {
    ...facts.item,
    name,
    checked,
    image,
    instant,
    tenMinutes,
    price,
    stock,
    voucher: facts.codes,
    hasManagedCodes: facts.hasManagedCodes,
  }
}

export function cancelledEntry(facts: VariationFacts): VariationEntry | undefined {
  const {item, values, codes, hasManagedCodes} = facts
  if (!item?.instant || !values.instant) return undefined
  // Cancelling keeps the new codes, since the seller has already confirmed them on another screen.
  return {...item, voucher: codes, hasManagedCodes, stock: stockOf(facts).shown || '0'}
}

export function codeWarningOf(stock: string) {
  if (Number(stock) > FEW_CODES) return undefined
  return Number(stock) === 0 ? 'none left' : 'few left'
}

export function labelRightOf(status: string | undefined) {
  if (status === '3') return 'granted'
  return status === '5' ? 'withdrawn' : undefined
}
