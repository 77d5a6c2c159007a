import type {SentFlag} from '@/core/api/shape'
import {asTyped, isSameText} from '@/core/format/text'
import {htmlToText} from '@/ui/html/htmlToText'

import type {SellerProductDetail, StoredVariation} from './addProductApi'
import {
  LEVELS,
  type Choice,
  type CompleteDraft,
  type Goods,
  type Level,
  type Placement,
  type ProductDraft,
  type VariationEntry,
} from './types'

export const EMPTY_DRAFT: ProductDraft = {
  name: '',
  description: '',
  descriptionText: '',
  placement: {},
  variations: [],
  variationNames: [],
  storedNames: [],
  deletedImages: [],
  loadedImages: [],
}

/**
 * Descriptions are shown as HTML, in which "<ID>" would be a tag and disappear, and "PUBG&GTA" would
 * read "PUBG>A".
 */
export const typedHtml = (text: string) =>
  text.replace(/&(?=[a-z#])/gi, '&amp;').replace(/<(?=[a-z/!?])/gi, '&lt;')

export const isPlaced = (placement: Partial<Placement>) => LEVELS.every(level => placement[level])

/** The variations themselves need no check, because the variation form saves only valid ones. */
export const isComplete = (draft: ProductDraft): draft is CompleteDraft =>
  draft.name !== '' &&
  draft.description !== '' &&
  isPlaced(draft.placement) &&
  draft.variations.length > 0

/** Chooses a category, brand, game server or group. Clears what depended on the old choice. */
export function withChoice(draft: ProductDraft, level: Level, choice: Choice): ProductDraft {
  if (draft.placement[level]?.id === choice.id) return draft
  const above = LEVELS.slice(0, LEVELS.indexOf(level)).map(each => [each, draft.placement[each]])
  return {...draft, placement: {...Object.fromEntries(above), [level]: choice}, variations: []}
}

export function withVariation(
  draft: ProductDraft,
  {entry, position, removedImages = []}: VariationChange,
): ProductDraft {
  const variations =
    position === undefined
      ? [...draft.variations, entry]
      : draft.variations.map((old, index) => (index === position ? entry : old))
  return {
    ...draft,
    variations,
    variationNames: [...draft.variationNames, entry.name],
    deletedImages: [...draft.deletedImages, ...removedImages],
  }
}

type VariationChange = {entry: VariationEntry; position?: number; removedImages?: string[]}

const isSwitchedOff = (sent: SentFlag) => ['false', '0', 'null'].includes(String(sent))

const goodsIn = (stored: StoredVariation): Goods => ({
  instant: stored.variation_instant_status === 'Aktif',
  tenMinutes: stored.variation_tenmin_status === 'Aktif',
  price: stored.variation_price,
  stock: stored.variation_stock,
})

const entryOf = (stored: StoredVariation): VariationEntry => ({
  ...goodsIn(stored),
  loaded: goodsIn(stored),
  id: stored.variation_id,
  name: stored.variation_name || stored.variation_id,
  checked: true,
  image: stored.product_image.map(image => ({name: image.image_id, file: image.image_url})),
  voucher: stored.variation_code,
  isKilatUpdatable: !isSwitchedOff(stored.is_kilat_status_updatable),
})

/** A text for comparing the draft's variations with the saved ones. */
const goodsOf = ({variations}: ProductDraft, loadedImages: string[]) =>
  JSON.stringify(
    variations.map(({name, price, stock, instant, tenMinutes, image}) => [
      [asTyped(name), Number(price), instant, tenMinutes],
      // New pictures are only counted, because the server renames them.
      image.filter(slot => !loadedImages.includes(slot.name)).length,
      // An Instant variation has no typed stock to compare, only a number of unsold codes.
      instant ? '' : Number(stock),
    ]),
  )

export const isInPlace = ({placement}: ProductDraft, product: SellerProductDetail) =>
  LEVELS.every(level => placement[level]?.id === product[`${level}_id`])

/**
 * Whether the server has everything that the seller has changed. Add each new field of the form to
 * this comparison.
 */
export function isStored(draft: CompleteDraft, product: SellerProductDetail) {
  const expected = withNewestProduct(product, draft)
  const stored = draftOf(product)
  const hasItsWords =
    isSameText(expected.description, stored.description) ||
    isSameText(expected.descriptionText, stored.descriptionText)
  return (
    hasItsWords &&
    isInPlace(draft, product) &&
    goodsOf(expected, draft.loadedImages) === goodsOf(stored, draft.loadedImages) &&
    !stored.loadedImages.some(id => draft.deletedImages.includes(id))
  )
}

/**
 * Returns the product that the server has now, changed only where the seller has changed it. The
 * draft's older values would put sold or deleted goods on sale again, or undo a new price or
 * description. And a save would delete the variations that were added elsewhere.
 */
export function withNewestProduct(
  product: SellerProductDetail,
  draft: CompleteDraft,
): CompleteDraft {
  const stored = draftOf(product)
  const isOnServer = (variation: VariationEntry) =>
    stored.variations.some(({id}) => id === variation.id)
  const saved = stored.variations.flatMap(newest => {
    const variation =
      draft.variations.find(({id}) => id === newest.id) ??
      // A variation that was deleted and added again elsewhere has a new id.
      draft.variations.find(one => isSameText(one.name, newest.name) && !isOnServer(one))
    if (variation?.loaded) return withNewest(newest, variation, variation.loaded)

    const isKnown = draft.variationNames.some(name => isSameText(name, newest.name))
    return isKnown ? [] : newest
  })
  const isRewritten = draft.descriptionText !== draft.loadedText
  const {description, descriptionText} = isRewritten ? draft : stored
  return {
    ...draft,
    // The form can't change the name of a stored product.
    name: stored.name,
    description,
    descriptionText,
    // The server puts new variations last. `isStored` compares them in this order.
    variations: [...saved, ...draft.variations.filter(({id}) => !id)],
  }
}

function withNewest(
  newest: VariationEntry,
  variation: VariationEntry,
  loaded: Partial<Goods>,
): VariationEntry {
  const choose = <Field extends keyof Goods>(field: Field) =>
    variation[field] === loaded[field] ? newest[field] : variation[field]
  // An Instant stock counts voucher codes. So if the seller has turned Instant on or off, even an
  // equal number is a new stock.
  const isSameKindOfStock = variation.instant === loaded.instant
  return {
    // A variation that was added again has other pictures and codes.
    ...(newest.id === variation.id ? variation : newest),
    instant: choose('instant'),
    tenMinutes: choose('tenMinutes'),
    price: choose('price'),
    stock: isSameKindOfStock ? choose('stock') : variation.stock,
  }
}

const unlessChanged = <Value>(loaded: Value, now: Value) => (now === loaded ? loaded : undefined)

/**
 * After a save without an answer, the server may have the values that the seller has changed. So
 * their loaded values are forgotten: if the seller types one of them again, it has to be sent.
 */
export const afterLostAnswer = (draft: ProductDraft): ProductDraft => ({
  ...draft,
  loadedText: unlessChanged(draft.loadedText, draft.descriptionText),
  variations: draft.variations.map(variation => {
    const {loaded, instant, tenMinutes, price, stock} = variation
    return {
      ...variation,
      loaded: loaded && {
        instant: unlessChanged(loaded.instant, instant),
        tenMinutes: unlessChanged(loaded.tenMinutes, tenMinutes),
        price: unlessChanged(loaded.price, price),
        stock: unlessChanged(loaded.stock, stock),
      },
    }
  }),
})

const codesAndImagesOf = ({variations}: ProductDraft) =>
  JSON.stringify(variations.map(({voucher, image}) => [voucher, image.map(({name}) => name)]))

export const haveSameCodesAndImages = (one: ProductDraft, other: ProductDraft) =>
  codesAndImagesOf(one) === codesAndImagesOf(other)

/** Leaves out the pictures that were already uploaded with `earlier`. */
export const withoutImagesOf = <Draft extends ProductDraft>(
  earlier: ProductDraft,
  draft: Draft,
): Draft => ({
  ...draft,
  variations: draft.variations.map(variation => {
    const before = earlier.variations.find(({name}) => name === variation.name)?.image ?? []
    return {...variation, image: variation.image.filter(slot => !before.includes(slot))}
  }),
})

/**
 * The draft of a saved product. It lacks the brand, game server and group until `useProductEditor`
 * has loaded their names.
 */
export const draftOf = (product: SellerProductDetail): ProductDraft => ({
  productId: product.id,
  name: product.name,
  description: product.description,
  descriptionText: htmlToText(product.description),
  loadedText: htmlToText(product.description),
  placement: {category: {id: product.category_id, name: product.category_name}},
  variations: product.data_variant.map(entryOf),
  variationNames: product.data_variant.map(one => entryOf(one).name),
  storedNames: product.data_variant.map(one => entryOf(one).name),
  deletedImages: [],
  loadedImages: product.data_variant.flatMap(one =>
    one.product_image.map(({image_id}) => image_id),
  ),
})
