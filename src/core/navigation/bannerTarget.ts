import {
  each,
  flag,
  optional,
  optionalText,
  record,
  sometimes,
  type RecordOf,
  type Shaped,
} from '../api/shape'
import {cell} from '../state/cells'

/** The filters and the category that a banner sets on a brand's page. */
const additionalShape = record({
  ...each(sometimes(optionalText), 'sortby', 'sorttype', 'server_id', 'group_id', 'variant_id'),
  ...each(sometimes(optionalText), 'category_id', 'category_name'),
  rating: sometimes(flag),
})
export type BannerAdditional = Shaped<typeof additionalShape>

/**
 * The page of the app that a banner opens. Without a `banner_screen_name`, the banner opens a link
 * outside the app.
 */
export const bannerTargetFields = {
  /** The kind of page, in camel case: "brandDetail". */
  banner_screen_name: optionalText,
  /** The id of the brand, category, section or product to open. For a store, its slug. */
  banner_screen_value: optionalText,
  /** The name of the brand or category to open. For a section, its slug. */
  banner_screen_detail: optionalText,
  banner_screen_additional: optional(additionalShape),
}
export type BannerTarget = RecordOf<typeof bannerTargetFields>

export type QuellipBrand = {brandId: string; brandSlug: string}

/** The brand that was chosen for quick buying. It stays chosen when a guest signs in. */
export const aQuellipBrand = cell<QuellipBrand | null>('aQuellipBrand', null)
