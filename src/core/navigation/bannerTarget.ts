import {cell} from '../state/cells'

/** What a brand banner presets on the brand's page. */
export type BannerAdditional = Partial<
  Record<
    | 'sortby'
    | 'sorttype'
    | 'server_id'
    | 'group_id'
    | 'variant_id'
    | 'rating'
    | 'category_id'
    | 'category_name',
    string
  >
>

/** The place in the app that a banner leads to. A banner without a name leads outside. */
export type BannerTarget = {
  /** The kind, in camel case: "brandDetail". */
  banner_screen_name?: string | null
  /** An id or a store's slug. */
  banner_screen_value?: string | null
  /** A name or a section's slug. */
  banner_screen_detail?: string | null
  banner_screen_additional?: BannerAdditional | null
}

export type QuellipBrand = {brandId: string; brandSlug: string}

/** The brand chosen for a quick buy. It is no member cell: a guest's choice outlasts the sign-in. */
export const aQuellipBrand = cell<QuellipBrand | null>('aQuellipBrand', null)
