/*
 * Turns the target of a pressed banner into a move in the app. After the timeout, the banner's
 * screen name is converted to an underscored kind, and that kind decides which route is pushed and
 * what the value and detail mean for it. Quick buying differs: it opens a tab, then hands over the
 * brand through a cell. A kind without a case opens nothing.
 */
import {camelToUnderscore} from '../format/text'
import {writeCell} from '../state/cells'
import {aQuellipBrand, type BannerAdditional, type BannerTarget} from './bannerTarget'
import {openRoute, pushRoute} from './openRoute'
import type {AddtionalFilter} from './routes'

/**
 * The list of brands gets this long to appear. Only then is it told, through `aQuellipBrand`, which
 * brand to open.
 */
const QUELLIP_BRAND_DELAY_MS = 300

/** Opens the screen of the app that a banner names, such as a product's page. */
export function directNavigationBanner({
  item,
  timeout = 0,
}: {
  item: BannerTarget
  timeout?: number
}) {
  setTimeout(() => openTarget(item), timeout)
}

function openTarget(item: BannerTarget) {
  // Missing fields become empty strings. An empty name matches no case, so such a banner does
  // nothing here.
  const name = item.banner_screen_name ?? ''
  const value = item.banner_screen_value ?? ''
  const detail = item.banner_screen_detail ?? ''
  const kind = camelToUnderscore(name)

  switch (kind) {
    case 'brand_detail':
      return pushRoute('BrandDetail', {
        brandId: value,
        brandName: detail,
        ...brandPresets(item.banner_screen_additional ?? {}),
      })
    case 'category_detail':
      return pushRoute('CategoryDetail', {categoryId: value, categoryName: detail})
    case 'store':
      return pushRoute('Store', {slug: value})
    case 'instant':
    case 'kilat':
      // `name` is passed on as the banner spells it, not as the converted kind: "Instant" stays
      // "Instant" while `isInstant` is true.
      return pushRoute('AllProduct', {
        slug: detail,
        name,
        sectionId: value,
        isInstant: kind === 'instant',
        isKilat: kind === 'kilat',
      })
    case 'product_detail':
      return pushRoute('ProductDetail', {productid: value})
    case 'quellip':
      return openQuellip(value, detail)
  }
}

function brandPresets(additional: BannerAdditional) {
  if (Object.keys(additional).length === 0) return {}

  const {sortby, sorttype, server_id, group_id, variant_id, rating} = additional
  // Empty or missing values add no key: `{rating: '1', server_id: ''}` gives `{rating: true}`. A
  // `sorttype` without a `sortby` is dropped.
  const addtionalFilter: AddtionalFilter = {
    ...(sortby && {sorting: {sortby, sorttype}}),
    ...(server_id && {serverId: server_id}),
    ...(group_id && {groupId: group_id}),
    ...(variant_id && {variantId: variant_id}),
    ...(rating && {rating: true}),
  }
  return {
    categoryId: additional.category_id,
    categoryName: additional.category_name,
    addtionalFilter,
  }
}

function openQuellip(brandId: string, brandName: string) {
  openRoute('QuellipStack')
  // Without a complete brand the tab still opens, but the cell keeps whatever brand was chosen
  // before.
  if (!brandId || !brandName) return
  const brand = {brandId, brandSlug: brandName.replaceAll(' ', '-')}
  setTimeout(() => writeCell(aQuellipBrand, brand), QUELLIP_BRAND_DELAY_MS)
}
