import {rowOf, slugOf, VOUCHER_CATEGORY_ID, type Product} from '../model.ts'
import {picturePath, PRODUCT_LOOKS, PRODUCT_SLIDES} from '../pictures/paths.ts'
import {cycle, seededRandom} from '../random.ts'
import {categories} from './categories.ts'
import {stores} from './stores.ts'
import {articles, brands, type Article} from './taxonomy.ts'

const MIN_PRICE = 1_000
const MAX_PRICE = 2_000_000
const FIRST_ID = 10_001
/** The share of the products that count as new. */
const NEW_SHARE = 0.05

/**
 * Products with at least this many sales can be among the first in a row of products on the home
 * screen. They get short names, which a card can show whole.
 */
const BEST_SELLER_SALES = 500

/**
 * What best-selling products add to the variant's name: so little that a narrow card shows all of
 * it.
 */
const SHORT_SALES_TALK = ['', ' Resmi', ' Cepat', ' Aman', ' Asli', ' Legal']

/**
 * What other products add to the variant's name. Most of the resulting names fill both lines of a
 * card, and some are cut off.
 */
const SALES_TALK = [
  '',
  ' Resmi Bergaransi',
  ' Cepat Anti Ribet',
  ' Termurah, Stok Ada',
  ' Legal 100% Aman',
  ' Promo Gajian',
  ' + Bonus Spesial',
  ' Grosir 24 Jam',
]
const LONG_SALES_TALK =
  ' Paket Spesial Akhir Musim, 100% Legal dan Bergaransi, Cukup Kirim ID Tanpa Login, Buka 24 Jam'

const random = seededRandom(2026)
const chance = (share: number) => random() < share
const between = (low: number, high: number) => low + random() * (high - low)

const oneOf = <Item>(items: readonly Item[]) => cycle(items, random() * items.length)

const asPrice = (rupiah: number) =>
  Math.min(MAX_PRICE, Math.max(MIN_PRICE, Math.round(rupiah / 100) * 100))

/**
 * The first brand gets many sellers, so that one listing is very long. In the other brands, each
 * article has at least one seller on every server.
 */
const countSellers = ({rank, servers}: Article) =>
  rank === 0 ? 11 : Math.max(servers.length, chance(0.6) ? 2 : 1)

/** How many reviews a product has when the sandbox starts. */
export const firstReviewCount = (sold: number) => (sold < 2 ? 0 : 1 + Math.floor(Math.log2(sold)))

/**
 * The average of whole-star reviews that comes nearest to `wanted`. With two reviews, for example,
 * only whole and half stars are possible.
 */
const ratingNear = (wanted: number, reviewCount: number) =>
  Math.round((10 * Math.round(wanted * reviewCount)) / reviewCount) / 10

/** The picture for cards, followed by one to four of the seller's slides. */
const picturesOf = (variantId: string, index: number) => [
  picturePath('product', `${variantId}-${index % PRODUCT_LOOKS}`),
  ...Array.from({length: 1 + (Math.floor(index / 3) % PRODUCT_SLIDES)}, (_, slide) =>
    picturePath('product-slide', `${variantId}-${slide}`),
  ),
]

type Offer = {article: Article; seller: number; storeIndex: number; age: number}

const offers: Offer[] = articles
  .flatMap(article => {
    const firstStore = Math.floor(random() * stores.length)
    return Array.from({length: countSellers(article)}, (_, seller) => ({
      article,
      seller,
      storeIndex: firstStore + seller * 7,
      age: random(),
    }))
  })
  .sort((one, other) => other.age - one.age)

function toProduct({article, seller, storeIndex, age}: Offer, index: number): Product {
  const {variant, group, usualPrice, servers, rank} = article
  const id = String(FIRST_ID + index)
  const listPrice = asPrice(usualPrice * between(0.95, 1.08))
  const isNew = age < NEW_SHARE
  const isInstant = group.categoryId === VOUCHER_CATEGORY_ID && chance(0.7)
  const isKilat = rowOf(categories, group.categoryId).admitsKilat && chance(0.35)
  // Products of the first brand sell half as well as others. It has so many sellers that they would
  // otherwise come first in every rail.
  const share = rank === 0 ? 0.5 : 1
  const demand = (share * 9_000) / (1 + rank / 40) / (1 + usualPrice / 150_000)
  const sold = isNew ? 0 : Math.ceil(demand * random() ** 5)
  const salesTalk = sold < BEST_SELLER_SALES ? SALES_TALK : SHORT_SALES_TALK

  return {
    id,
    slug: slugOf(`${rowOf(brands, group.brandId).name} ${variant.name} ${id}`),
    name: variant.name + (index % 97 === 40 ? LONG_SALES_TALK : oneOf(salesTalk)),
    storeId: cycle(stores, storeIndex).id,
    brandId: group.brandId,
    categoryId: group.categoryId,
    groupId: group.id,
    variantId: variant.id,
    serverId: servers.length > 0 ? cycle(servers, seller).id : undefined,
    price: chance(0.3) ? asPrice(listPrice * between(0.6, 0.95)) : listPrice,
    listPrice,
    stock: !isNew && chance(0.05) ? 0 : Math.ceil(between(2, 400)),
    minOrder: sold < 20 && listPrice < 10_000 && index % 3 === 1 ? 3 : 1,
    sold,
    rating: sold < 2 ? 0 : ratingNear(5 - 2 * random() ** 3, firstReviewCount(sold)),
    isNew,
    isInstant,
    isKilat,
    serviceMinutes: isInstant ? 1 : oneOf(isKilat ? [3, 5, 8, 10] : [15, 20, 30, 45]),
    pictures: picturesOf(variant.id, index),
  }
}

export const products: readonly Readonly<Product>[] = offers.map(toProduct)
