import {rowOf, VOUCHER_CATEGORY_ID} from '../../catalogue/model.ts'
import type {Parent, Product, Store} from '../../catalogue/model.ts'
import {categories} from '../../catalogue/seed/categories.ts'
import type {Call} from '../../frame/area.ts'
import {refuse} from '../../frame/envelope.ts'
import {minutesAfter, serverTime} from '../../frame/formats.ts'
import {keepPicture} from '../../media/uploads.ts'
import {REQUEST, standingOf, type Label} from '../../seller-store/labels/standing.ts'
import {stockCodes} from '../codes.ts'
import {addVariation, MIN_PRICE, setPrice} from '../shelf.ts'
import type {Place} from './places.ts'
import type {PostedVariation} from './productForm.ts'

const MAX_PICTURES = 3
const KILAT_REST_MINUTES = 60

export const isKilatUpdatable = ({kilatRestsUntil = ''}: Product) => kilatRestsUntil <= serverTime()

/**
 * Made from the picture's path, so that it stays the same when other pictures are added or deleted.
 */
export const pictureId = (product: Product, path: string) =>
  product.id + [...path].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 99_991, 0)

type Target = {store: Store; parent: Parent; place: Place; deletedImages?: string[]}

/**
 * Checks a posted variation, and returns the function that stores it: as a new one, or as a change
 * of `stored`. Check all variations of a product before you store the first, so that a refused
 * request changes nothing.
 */
export function prepareVariation(
  c: Call,
  target: Target,
  posted: PostedVariation,
  stored?: Product,
) {
  const {state} = c.var
  const {store, parent, place, deletedImages = []} = target
  const {name, price, isInstant, isKilat} = posted
  const isGranted = (label: Label) => standingOf(state, store, label).status === REQUEST.granted

  if (!name.trim()) refuse('Nama variasi wajib diisi')
  if (price < MIN_PRICE) refuse(`Harga minimum Rp${MIN_PRICE}`)
  if (isInstant && !stored?.isInstant) {
    const isAllowed = isGranted('instant') && place.categoryId === VOUCHER_CATEGORY_ID
    if (!isAllowed) refuse(`${name} tidak dapat memakai label Instant`)
  }
  if (isKilat && !stored?.isKilat) {
    const isAllowed = isGranted('kilat') && rowOf(categories, place.categoryId).admitsKilat
    const isResting = stored && !isKilatUpdatable(stored)
    if (!isAllowed || isResting) refuse(`${name} tidak dapat memakai label Proses Kilat`)
  }

  const kept = stored?.pictures.filter(path => !deletedImages.includes(pictureId(stored, path)))
  const pictures = [...(kept ?? []), ...posted.uploads.map(upload => keepPicture(c, upload))]
  if (!stored && pictures.length === 0) refuse(`${name} belum memiliki gambar`)
  if (posted.uploads.length > 0 && pictures.length > MAX_PICTURES) refuse('Maksimal 3 gambar')

  return () => {
    const details = {name, price, isInstant, isKilat, pictures, stock: 0}
    const product = stored ?? addVariation(state, store, parent, {...place, ...details})
    if (product.isKilat && !isKilat) {
      product.kilatRestsUntil = minutesAfter(serverTime(), KILAT_REST_MINUTES)
    }
    // The stock of an Instant variation is the number of its codes, whatever the app has sent.
    if (!isInstant) product.stock = posted.stock
    else if (!product.isInstant) product.stock = 0
    setPrice(product, price)
    Object.assign(product, {isInstant, isKilat, pictures})
    if (isInstant) stockCodes(state, product, posted.codes)
  }
}
