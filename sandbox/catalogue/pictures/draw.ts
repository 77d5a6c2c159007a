/*
 * Turns a picture's kind and id into SVG text: the id leads to a row, and the row goes to the
 * function that knows that kind's layout. The stores are handed in by the caller, while the other
 * tables are imported seed data. Some ids join a row's id and the number of a variation, so they
 * are split before the lookup. A failed lookup gives undefined, which the picture route answers
 * with "not found".
 */
import type {Store, Table} from '../model.ts'
import {categories} from '../seed/categories.ts'
import {
  brandBanners,
  homeBanners,
  railBackdrops,
  sectionBanners,
  tiles,
} from '../seed/promotions.ts'
import {brands, variants} from '../seed/taxonomy.ts'
import {drawBrandLogo, drawCategoryIcon, drawProduct, drawStoreLogo} from './goods.ts'
import {PRODUCT_LOOKS, PRODUCT_SLIDES, SNAPSHOT_LOOKS, type PictureKind} from './paths.ts'
import {
  drawBrandBanner,
  drawEventBanner,
  drawHomeBanner,
  drawRailBackdrop,
  drawSectionBanner,
  drawTile,
} from './posters.ts'
import {drawProductSlide} from './slides.ts'
import {drawSnapshot, drawStill} from './snapshots.ts'

/** The picture as SVG text. Undefined when there is no such picture. */
export function draw(kind: PictureKind, id: string, stores: Table<Store>): string | undefined {
  // `rowId` is the whole id unless a kind with a joined id passes the part that names the row.
  function from<Row>(table: Table<Row>, drawRow: (row: Row) => string, rowId = id) {
    const row = table.get(rowId)
    return row && drawRow(row)
  }

  switch (kind) {
    case 'category':
      return from(categories, ({art}) => drawCategoryIcon(art))
    case 'brand':
      return from(brands, ({art}) => drawBrandLogo(art, Number(id)))
    case 'store':
      return from(stores, ({art}) => drawStoreLogo(art, Number(id)))
    case 'product': {
      const [, variantId = '', look] = /^(\d+)-(\d)$/.exec(id) ?? []
      // "101-3" gives variant 101 in look 3, while "101-4" fits the expression but is refused
      // here, since looks count from 0.
      if (Number(look) >= PRODUCT_LOOKS) return undefined
      return from(variants, variant => drawProduct(variant, Number(look)), variantId)
    }
    case 'product-slide': {
      const [, variantId = '', slide] = /^(\d+)-(\d)$/.exec(id) ?? []
      if (Number(slide) >= PRODUCT_SLIDES) return undefined
      return from(variants, variant => drawProductSlide(variant, Number(slide)), variantId)
    }
    case 'banner':
      return from(homeBanners, drawHomeBanner)
    // Shares its rows with 'banner', so one promotion id has a picture with words and one without.
    case 'event':
      return from(homeBanners, drawEventBanner)
    case 'section-banner':
      return from(sectionBanners, drawSectionBanner)
    case 'brand-banner':
      return from(brandBanners, drawBrandBanner)
    case 'rail':
      return from(railBackdrops, drawRailBackdrop)
    case 'tile':
      return from(tiles, drawTile)
    case 'snapshot': {
      const [, brandId = '', look] = /^(\d+)-(\d)$/.exec(id) ?? []
      if (Number(look) >= SNAPSHOT_LOOKS) return undefined
      return from(brands, brand => drawSnapshot(brand, Number(look)), brandId)
    }
    case 'still':
      return from(brands, drawStill)
  }
}
