/*
 * Builds the records of the home screen, from single banners to whole sections. `sectionRecord`
 * wraps what `entriesOf` picks for the section's type. Products are read from the sandbox's state,
 * so stock and sales shape the rails, while banners, tiles, brands and categories come straight
 * from the seed. Promotions share their target fields and a link to a web page of their own.
 */
import {addressOf, type Call} from '../frame/area.ts'
import {BEST_SELLING, mixBrands, sortProducts} from './listing.ts'
import {rowOf, slugOf, type Brand, type Product} from './model.ts'
import {categories} from './seed/categories.ts'
import {
  COMING_SOON_TILE_ID,
  QUELLIP_BANNER_ID,
  sectionBanners,
  tiles,
  type Promotion,
} from './seed/promotions.ts'
import {productsOfSection, type Section} from './seed/sections.ts'
import {brands} from './seed/taxonomy.ts'
import {brandRecord, pictureUrl, productList} from './views.ts'

/**
 * A promotion without a target still gets each field, with empty values.
 */
export const targetFields = ({target}: Promotion) => ({
  banner_screen_name: target?.screen ?? '',
  banner_screen_value: target?.value ?? '',
  banner_screen_detail: target?.detail ?? '',
  banner_screen_additional: target?.additional ?? {},
})

/**
 * The id keeps slugs apart when two headlines are the same. "Promo Akhir Pekan!" with the id 7
 * gives "promo-akhir-pekan-7".
 */
export const promotionSlug = ({id, headline}: Promotion) => slugOf(`${headline} ${id}`)

export const outsideLink = (c: Call, promotion: Promotion) =>
  addressOf(c, `/web/promo/${promotionSlug(promotion)}`)

export const homeBanner = (c: Call, banner: Promotion) => ({
  id: banner.id,
  image: pictureUrl(c, 'banner', banner.id),
  link: outsideLink(c, banner),
  ...targetFields(banner),
})

export const brandBanner = (c: Call, banner: Promotion & {brandId: string}) => ({
  id: banner.id,
  name: banner.headline,
  brand: banner.brandId,
  cover_banner_app: pictureUrl(c, 'brand-banner', banner.id),
  target_url: outsideLink(c, banner),
  ...targetFields(banner),
})

const sectionBanner = (c: Call, banner: Promotion) => ({
  banner_id: banner.id,
  banner_app: pictureUrl(c, 'section-banner', banner.id),
  banner_link_app: outsideLink(c, banner),
  banner_type_brand: banner.id === QUELLIP_BANNER_ID ? 'Banner-Quellip' : 'Banner',
  ...targetFields(banner),
})

export const sectionBrand = (c: Call, brand: Brand) => ({
  id: brand.id,
  ...brandRecord(c, brand),
  brand_icon: pictureUrl(c, 'brand', brand.id),
})

/** Puts Kilat products before Instant ones. Those are all vouchers, whose pictures look alike. */
const badgeRank = ({isKilat, isInstant}: Product) => (isKilat ? 0 : isInstant ? 1 : 2)

/**
 * Sorts a copy, so the caller's array stays as it was. The sort is stable: products with the same
 * badge keep their best-selling order.
 */
const badgedFirst = (products: Product[]) =>
  [...products].sort((one, other) => badgeRank(one) - badgeRank(other))

/**
 * `limit` matters to product sections alone; `sectionRecord` cuts the other kinds.
 */
function entriesOf(c: Call, section: Section, limit: number): unknown[] {
  switch (section.type) {
    case 'banner':
      return [sectionBanner(c, rowOf(sectionBanners, section.bannerId))]
    case 'category':
      return Array.from(categories.values(), category => ({
        category_id: category.id,
        category_name: category.name,
        category_icon: pictureUrl(c, 'category', category.id),
      }))
    case 'brand':
      return Array.from(brands.values())
        .filter(section.holds)
        .map(brand => sectionBrand(c, brand))
    case 'product':
    case 'instant':
    case 'kilat': {
      const held = productsOfSection(section, c.var.state.catalogue.products.values())
      // Sold-out products go first, so that they take no place in the rail.
      const inStock = held.filter(product => product.stock > 0)
      const ranked = badgedFirst(sortProducts(inStock, BEST_SELLING))
      // Mixing has to come before the cut, or one brand could fill the rail. It also outweighs the
      // badges: Kilat products a1 and a2 of one brand and a plain b1 of another come out as a1,
      // b1, a2.
      return productList(c, mixBrands(ranked).slice(0, limit))
    }
    case 'all_product':
      return Array.from(tiles.values(), tile => ({
        product_id: tile.id,
        product_name: tile.headline,
        product_image_app: pictureUrl(c, 'tile', tile.id),
        product_link_app: tile.id === COMING_SOON_TILE_ID ? 'comingsoon' : outsideLink(c, tile),
      }))
    case 'other_product':
      return []
  }
}

/**
 * Section types differ in their fields, so `in` tests which ones this section has. A section with
 * a description also gets a rail picture, and one with a slug gets a link.
 */
export const sectionRecord = (c: Call, section: Section, entryLimit: number) => ({
  id: section.id,
  type: section.type,
  title: section.title,
  description: 'description' in section ? section.description : '',
  url: 'slug' in section ? section.slug : '',
  link_type: 'slug' in section ? 'slug' : '',
  external_link: 0,
  banner_app: 'description' in section ? pictureUrl(c, 'rail', section.id) : '',
  detail: entriesOf(c, section, entryLimit).slice(0, entryLimit),
})
