/*
 * Holds the words, pictures and tap targets of the home banners, section banners, brand banners,
 * rail backdrops and tiles. The brands, the store and the product they point to are looked up in
 * the other seeds when the module loads, so those seeds must be complete by then. The tables are
 * built from the same small helper, and `toBrand` with `presetOf` makes the targets that open a
 * brand's page with filters already chosen. Ids are unique only within one table: the home banners
 * and the tiles both have a "1".
 */
import {rowOf, tableOf, type Art, type Brand, type Tone} from '../model.ts'
import {CATEGORY, categories} from './categories.ts'
import {products} from './products.ts'
import {stores} from './stores.ts'
import {brands, groups, named, variants} from './taxonomy.ts'

/** The screen of the app that a tap opens. A promotion without a target opens its own web page. */
export type Target = {
  screen: string
  /**
   * What this holds depends on the screen: an id for a brand, category or product, but a slug for
   * a store.
   */
  value: string
  /**
   * Goes with the value, for example as the name of the brand or category, or as a slug for the
   * Instant and Kilat screens.
   */
  detail?: string
  /**
   * Filters with which the opened page starts. The values are text, as in a query.
   */
  additional?: Record<string, string>
}

/** A banner, a tile, or the picture behind a rail of products, and the words that go with it. */
export type Promotion = {id: string; art: Art; headline: string; line: string; target?: Target}

/**
 * Emblem and tone come as a pair to keep the tables below short. Leaving out the target is
 * meaningful: the promotion then opens its own web page.
 */
const promotion = (
  id: string,
  [emblem, tone]: [string, Tone],
  headline: string,
  line: string,
  target?: Target,
): Promotion => ({id, art: {emblem, tone}, headline, line, target})

/**
 * Without `additional`, the brand's page opens with no filters chosen in advance.
 */
const toBrand = ({id, name}: Brand, additional?: Target['additional']): Target => ({
  screen: 'brandDetail',
  value: id,
  detail: name,
  additional,
})

const mobara = named(brands.values(), 'Mobara Arena')
const rimba = named(brands.values(), 'Rimba Royale')
const orbit = named(brands.values(), 'Orbit Sembilan')
const vouchers = rowOf(categories, CATEGORY.voucher)
const ownStore = named(stores, 'Sari Game Store')
/**
 * Product names carry sales talk, such as "Pass Musim Resmi", so a search for the plain name could
 * miss them. The copies therefore take the variant's name but keep the product's id, which the
 * banner needs. Sold-out products are left out, so that the banner leads to something that was in
 * stock in the seed.
 */
const seasonPass = named(
  products
    .filter(product => product.brandId === mobara.id && product.stock > 0)
    .map(product => ({...product, name: rowOf(variants, product.variantId).name})),
  'Pass Musim',
)

/** Filters for a brand's page: its first group, only well-rated products, the dearest first. */
function presetOf(brand: Brand): Target['additional'] {
  // The same choice of group as in the default filters of the brand listing: the first in table
  // order.
  const group = Array.from(groups.values()).find(({brandId}) => brandId === brand.id)
  // A brand without groups gives undefined, and its target then has no filters.
  return (
    group && {
      category_id: group.categoryId,
      category_name: rowOf(categories, group.categoryId).name,
      group_id: group.id,
      sortby: 'price',
      sorttype: 'desc',
      rating: '1',
    }
  )
}

/**
 * Banners 4 and 5 carry the values "4" and "6", the same ids as the matching backdrops in
 * railBackdrops. Banner 9 has no target and so opens its web page.
 */
export const homeBanners = tableOf([
  promotion(
    '1',
    ['crossed-swords', 'violet'],
    'Pesta Berlian Mobara',
    'Diskon hingga 40% sepanjang pekan',
    toBrand(mobara),
  ),
  promotion(
    '2',
    ['tiger-face', 'forest'],
    'Borong Rimba Royale',
    'Paket terbesar dari toko terbaik',
    toBrand(rimba, presetOf(rimba)),
  ),
  promotion(
    '3',
    ['admission-tickets', 'indigo'],
    'Voucher Serba Ada',
    'Untuk game, film dan musik',
    {screen: 'categoryDetail', value: vouchers.id, detail: vouchers.name},
  ),
  promotion('4', ['rocket', 'teal'], 'Bayar, Langsung Main', 'Kode terkirim dalam hitungan detik', {
    screen: 'Instant',
    value: '4',
    detail: 'pengiriman-instant',
  }),
  promotion(
    '5',
    ['high-voltage', 'ocean'],
    'Top Up Secepat Kilat',
    'Pesanan diproses dalam 10 menit',
    {screen: 'Kilat', value: '6', detail: 'serba-kilat'},
  ),
  promotion('6', ['shopping-bags', 'rose'], ownStore.name, 'Toko pilihan bulan ini', {
    screen: 'store',
    value: ownStore.slug,
  }),
  promotion('7', ['crown', 'crimson'], 'Pass Musim Baru', 'Buka semua hadiah Mobara Arena', {
    screen: 'productDetail',
    value: seasonPass.id,
  }),
  promotion(
    '8',
    ['stopwatch', 'violet'],
    'Sat Set Pakai Quellip',
    'Top up Mobara tanpa keranjang',
    {screen: 'quellip', value: mobara.id, detail: mobara.name},
  ),
  promotion('9', ['trophy', 'steel'], 'Piala Nuvexa', 'Daftarkan tim kamu sekarang'),
])

export const QUELLIP_BANNER_ID = '21'

export const sectionBanners = tableOf([
  promotion(
    QUELLIP_BANNER_ID,
    ['stopwatch', 'violet'],
    'Belanja Sat-Set',
    'Pilih, bayar, beres dengan Quellip',
  ),
  promotion(
    '22',
    ['ringed-planet', 'indigo'],
    'Musim Baru',
    'Galaksi baru di Orbit Sembilan',
    toBrand(orbit),
  ),
])

/**
 * Counts from the start of the brands table, so reordering the brands changes which of them have
 * banners.
 */
const BRANDS_WITH_BANNERS = 8

/**
 * The most popular brands have two banners each: the first opens a web page, the second a screen.
 */
export const brandBanners = tableOf(
  Array.from(brands.values())
    .slice(0, BRANDS_WITH_BANNERS)
    .flatMap(brand => {
      // A brand with id 5 gets the banners "51" and "52". The second keeps the brand's tone but
      // shows a gift. The `brandId` added at the end is what the banner route filters by.
      const {emblem, tone} = brand.art
      return [
        promotion(`${brand.id}1`, [emblem, tone], 'Turnamen Akbar', `Jadilah juara ${brand.name}`),
        promotion(
          `${brand.id}2`,
          ['wrapped-gift', tone],
          'Paket Sultan',
          `Top up terbesar ${brand.name}`,
          toBrand(brand, presetOf(brand)),
        ),
      ].map(banner => ({...banner, brandId: brand.id}))
    }),
)

/** The pictures behind the home's product rails, by section id. */
export const railBackdrops = tableOf([
  promotion('3', ['shopping-bags', 'crimson'], 'Diskon Gajian', 'Hemat s.d. 40%'),
  promotion('4', ['rocket', 'teal'], 'Kirim Instant', 'Tanpa menunggu'),
  promotion('6', ['high-voltage', 'indigo'], 'Serba Kilat', 'Cuma 10 menit'),
  promotion('8', ['dragon-face', 'violet'], 'Festival Naga', 'Hanya pekan ini'),
])

/**
 * The table below uses this constant as the tile's id, so code that treats the tile differently
 * can refer to it by name.
 */
export const LARGE_TILE_ID = '1'
export const COMING_SOON_TILE_ID = '5'

/**
 * None of the tiles has a target, so each one opens its own web page with the headline and line
 * given here.
 */
export const tiles = tableOf([
  promotion(LARGE_TILE_ID, ['trophy', 'violet'], 'Arena', 'Turnamen untuk semua pemain'),
  promotion('2', ['megaphone', 'ocean'], 'Kabar', 'Berita dan panduan game terbaru'),
  promotion('3', ['handshake', 'forest'], 'Mitra', 'Tumbuh bersama sebagai penjual'),
  promotion('4', ['graduation-cap', 'ember'], 'Akademi', 'Belajar dari para juara'),
  promotion(COMING_SOON_TILE_ID, ['microphone', 'rose'], 'Studio', 'Rumah bagi kreator'),
])
