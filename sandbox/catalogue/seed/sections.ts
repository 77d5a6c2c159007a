/*
 * Describes the blocks of the home screen as data and picks out what belongs in them. Sections
 * that show products or brands carry a `holds` test instead of a list of ids, so their contents
 * follow the data passed in. A caller can look a section up with `sectionWithSlug` and hand the
 * result, found or not, to `productsOfSection`, which runs the test over the products it is given.
 */
import {discountPercent} from '../listing.ts'
import type {Brand, Product} from '../model.ts'
import {brands, named} from './taxonomy.ts'

export type ProductSection = {
  type: 'product' | 'instant' | 'kilat'
  slug: string
  description: string
  holds: (product: Product) => boolean
}

export type BrandSection = {type: 'brand'; slug: string; holds: (brand: Brand) => boolean}

export type Section = {id: string; title: string} & (
  | ProductSection
  | BrandSection
  | {type: 'banner'; bannerId: string}
  | {type: 'category' | 'all_product' | 'other_product'}
)

const BIG_DISCOUNT_PERCENT = 15
/**
 * Looked up while the module loads. `named` throws if no brand has this name, so renaming the
 * brand in the seed without changing it here stops the module from loading.
 */
const featuredBrand = named(brands.values(), 'Naga Langit')

/** The sections of the home screen, from top to bottom. */
export const sections: Section[] = [
  {id: '1', type: 'category', title: 'Kategori'},
  {
    id: '2',
    type: 'brand',
    title: 'Game Populer',
    slug: 'game-populer',
    holds: brand => brand.isGame,
  },
  {
    id: '3',
    type: 'product',
    title: 'Diskon Gajian',
    description: 'Harga miring, stok terbatas',
    slug: 'diskon-gajian',
    // The limit itself counts: 15 gets in, 14 doesn't.
    holds: product => discountPercent(product) >= BIG_DISCOUNT_PERCENT,
  },
  {
    id: '4',
    type: 'instant',
    title: 'Pengiriman Instant',
    description: 'Bayar, kodenya langsung sampai',
    slug: 'pengiriman-instant',
    holds: product => product.isInstant,
  },
  {id: '5', type: 'banner', title: 'Quellip', bannerId: '21'},
  {
    id: '6',
    type: 'kilat',
    title: 'Serba Kilat',
    description: 'Diproses dalam 10 menit',
    slug: 'serba-kilat',
    holds: product => product.isKilat,
  },
  {
    id: '7',
    type: 'brand',
    title: 'Voucher & Langganan',
    slug: 'voucher-langganan',
    holds: brand => !brand.isGame,
  },
  {
    id: '8',
    type: 'product',
    title: 'Festival Naga Langit',
    description: 'Bekal lengkap para penunggang naga',
    slug: 'festival-naga-langit',
    holds: product => product.brandId === featuredBrand.id,
  },
  {id: '9', type: 'banner', title: 'Musim Baru', bannerId: '22'},
  {id: '10', type: 'all_product', title: 'Jelajahi Nuvexa'},
  {id: '11', type: 'other_product', title: 'Produk Lainnya'},
]

export const sectionWithSlug = (slug: string) =>
  sections.find(section => 'slug' in section && section.slug === slug)

/** The products of a section. Empty if the section holds something else, or doesn't exist. */
export function productsOfSection(section: Section | undefined, products: Iterable<Product>) {
  // `description` marks a `ProductSection`. Brand sections have a `holds` too, but theirs expects
  // a brand and must not be run on products.
  const holdsProducts = section && 'description' in section
  return holdsProducts ? Array.from(products).filter(section.holds) : []
}
