import {ScrollView} from 'react-native'

import {priceLabel} from '@/shared/product/productFacts'
import {Text} from '@/ui/Text'

import type {ProductDetailRecord} from './productDetailApi'
import {productName} from './rules'

type Props = {
  product: ProductDetailRecord
  /** Absent when the page was opened by id. */
  slug?: string
}

/** The sections of a loaded product, above the bar that buys it. */
export function ProductDetailBody({product}: Props) {
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Text type="fs18fw700White">{productName(product)}</Text>
        <Text type="fs18fw700White">{priceLabel(product.variation_price_text)}</Text>
      </ScrollView>
    </>
  )
}
