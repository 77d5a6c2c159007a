/*
 * Draws the product cards in several layouts with sample products whose fields are overridden to
 * bring out particular states. Four products are picked from the sample rows, merged with one
 * state each, and then divided over rows of cards or a horizontal rail. Until the samples arrive,
 * the list is empty and the layouts stay without cards.
 */
import type {ComponentType} from 'react'
import {ScrollView} from 'react-native'

import {BrandGridProductCard, ProductCard, RevampProductCard} from '@/shared/product/cards'
import type {ProductListItem} from '@/shared/product/ProductListItem'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {Specimen, Specimens} from '../Specimen'
import {useSampleProducts} from '../useSampleProducts'

/**
 * Spread first in a state, so that later fields can turn a label back on: the first state sets
 * `status_product_instant` to '1' again.
 */
const NO_LABELS = {
  status_product_instant: '0',
  status_product_tenmin: '0',
  variation_tenmin_status: 'Tidak Aktif',
}

/** Fields that replace those of the sample products, so that the cards show each state. */
const STATES: Partial<ProductListItem>[] = [
  {
    ...NO_LABELS,
    variation_price_text: '10.500',
    master_price_text: '12.000',
    master_percentage: '12.5',
    product_rating: '4.8',
    terjual_text: '1,2rb',
    status_product_instant: '1',
    new_flag: false,
  },
  {...NO_LABELS, master_percentage: '0', new_flag: true, terjual_text: '0', product_rating: '0'},
  {
    variation_name: 'Paket Berlangganan Bulanan Edisi Terbatas dengan Bonus Berlian Harian',
    brand_name: 'Legenda Pendekar Nusantara Bangkit Kembali',
    store_name: 'Toko Serba Ada Murah Meriah Terpercaya',
    variation_price_text: '12.500.000',
    master_price_text: '25.000.000',
    master_percentage: '50',
    terjual_text: '125,5rb',
    new_flag: false,
    status_product_instant: '1',
    status_product_tenmin: '1',
  },
  {...NO_LABELS, product_image: '0', service_time: '', new_flag: false},
]

export function ProductCards() {
  const {rows} = useSampleProducts(24)
  const products = STATES.flatMap((state, index) => {
    // Takes rows 0, 6, 12 and 18, so that the four cards don't come from neighbouring rows. At
    // least 19 rows are needed for all four.
    const product = rows[index * 6]
    // The state is spread last, so its fields win, while the id stays that of the product and
    // serves as the key. An empty array makes `flatMap` drop a state whose row is absent, where
    // `map` would leave a hole that the cards can't draw.
    return product ? {...product, ...state} : []
  })

  // The slices assume up to four products: the compact sample shows the first three, and the
  // others split them two and two. With fewer products, a later row just stays empty.
  return (
    <Specimens>
      <Specimen title="Compact">
        <Columns Card={ProductCard} products={products.slice(0, 3)} />
      </Specimen>
      <Specimen title="Revamped">
        <Columns Card={RevampProductCard} products={products.slice(0, 2)} />
        <Columns Card={RevampProductCard} products={products.slice(2)} />
      </Specimen>
      <Specimen title="In a rail">
        <ScrollView horizontal contentContainerStyle={{gap: spacings.space8}}>
          {products.map(item => (
            <RevampProductCard key={item.id} item={item} isDashboard />
          ))}
        </ScrollView>
      </Specimen>
      <Specimen title="Brand grid">
        <Columns Card={BrandGridProductCard} products={products.slice(0, 2)} />
        <Columns Card={BrandGridProductCard} products={products.slice(2)} />
      </Specimen>
    </Specimens>
  )
}

/**
 * `Card` may be any component that needs nothing but an item, which lets one layout serve three
 * designs. The capital letter is required: JSX takes a lowercase name for a built-in element.
 */
type ColumnsProps = {Card: ComponentType<{item: ProductListItem}>; products: ProductListItem[]}

/**
 * Wraps each card in a flexible View so that the cards divide the row's width between them,
 * whatever width their content would ask for. That keeps the long texts of the third state from
 * pushing its neighbour aside.
 */
function Columns({Card, products}: ColumnsProps) {
  return (
    <View row gap={spacings.space8}>
      {products.map(item => (
        <View key={item.id} flex>
          <Card item={item} />
        </View>
      ))}
    </View>
  )
}
