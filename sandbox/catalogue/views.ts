/*
 * Turns catalogue rows into the records that the API sends, with its field names and text formats.
 * Most functions take the call, because `addressOf` needs it to turn a picture's path into an
 * address. Store names are read from the call's state, since stores change while the sandbox runs,
 * but brand names come straight from the seed.
 */
import {addressOf, type Call} from '../frame/area.ts'
import {flag, withThousands} from '../frame/formats.ts'
import {discountPercent} from './listing.ts'
import {rowOf, type Brand, type Category, type Product, type Store} from './model.ts'
import {picturePath, type PictureKind} from './pictures/paths.ts'
import {brands} from './seed/taxonomy.ts'

/**
 * For pictures whose path follows from the kind and the id. Products and stores keep their paths
 * in the row instead.
 */
export const pictureUrl = (c: Call, kind: PictureKind, id: string) =>
  addressOf(c, picturePath(kind, id))

/**
 * The first picture stands for the product. Without pictures the result is an empty string, so the
 * field is still there.
 */
export const productPhoto = (c: Call, {pictures: [first]}: Product) =>
  first === undefined ? '' : addressOf(c, first)

/** 1270 becomes "1,2rb". */
const soldText = (sold: number) =>
  sold < 1000 ? String(sold) : `${String(Math.floor(sold / 100) / 10).replace('.', ',')}rb`

/** The fields that a product has in every list of products. */
export function productListItem(c: Call, product: Product) {
  // Sent with two decimals if above 0, so 15 becomes "15.00". Otherwise the text is a plain "0".
  const discount = discountPercent(product)
  return {
    id: product.id,
    variation_id: product.id,
    variation_slug: product.slug,
    variation_name: product.name,
    brand_id: product.brandId,
    brand_name: rowOf(brands, product.brandId).name,
    category_id: product.categoryId,
    store_name: rowOf(c.var.state.catalogue.stores, product.storeId).name,
    product_image: product.pictures.map(path => addressOf(c, path)),
    variation_price_text: withThousands(product.price),
    master_price_text: withThousands(product.listPrice),
    master_percentage: discount > 0 ? discount.toFixed(2) : '0',
    variation_stock_text: String(product.stock),
    product_rating: String(product.rating),
    terjual_text: soldText(product.sold),
    new_flag: product.isNew,
    status_product_instant: flag(product.isInstant),
    status_product_tenmin: flag(product.isKilat),
    variation_tenmin_status: product.isKilat ? 'Aktif' : 'Tidak Aktif',
    service_time: `${product.serviceMinutes} menit`,
  }
}

export const productList = (c: Call, products: Product[]) =>
  products.map(product => productListItem(c, product))

export const categoryRecord = (c: Call, category: Category) => ({
  id: category.id,
  name: category.name,
  icon: pictureUrl(c, 'category', category.id),
  category_kilat_status: flag(category.admitsKilat),
})

export const brandRecord = (c: Call, brand: Brand) => ({
  brand_id: brand.id,
  brand_name: brand.name,
  brand_url: pictureUrl(c, 'brand', brand.id),
})

/**
 * Copies just these two fields, so a whole row can be passed in without the rest of it, such as a
 * store's owner, ending up in the answer.
 */
export const filterOption = ({id, name}: {id: string; name: string}) => ({id, name})

export const brandHit = (c: Call, brand: Brand) => ({
  ...filterOption(brand),
  photo: pictureUrl(c, 'brand', brand.id),
})

export const storeHit = (c: Call, store: Store) => ({
  ...filterOption(store),
  photo: addressOf(c, store.logo),
  slug: store.slug,
})
