/*
 * Lays out a loaded product as one scrolling column with the buttons fixed beneath it, and spreads
 * the drawing over several renders. The sections furthest down mount last, and the relevant
 * products are asked for from there.
 */
import {useDeferredValue} from 'react'
import {ScrollView} from 'react-native'

import {useHasPainted} from '@/core/hooks/useHasPainted'
import {useFetched} from '@/core/query/useFetched'
import {NextPageFailure} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ProductGallery} from './gallery/ProductGallery'
import {ProductBottomBar} from './ProductBottomBar'
import type {ProductDetailRecord} from './productDetailApi'
import {fetchProductRelevan} from './productDetailState'
import {ReportProductEntry} from './report/ReportProductEntry'
import {ProductInformation} from './sections/ProductInformation'
import {ProductPriceActions} from './sections/ProductPriceActions'
import {RelevantProductList} from './sections/RelevantProductList'
import {SafetyWarning} from './sections/SafetyWarning'
import {StoreCard} from './sections/StoreCard'
import {ProductDetailTabs} from './tabs/ProductDetailTabs'

type Props = {
  product: ProductDetailRecord
  /** Absent when the page was opened by id. */
  slug?: string
}

/**
 * `ProductDetail` sets the product's id as the `key`, so another product mounts this anew and the
 * steps start over.
 */
export function ProductDetailBody({product, slug}: Props) {
  // Drawn in three steps, so that the pictures, the price and the bottom bar show first.
  const hasPainted = useHasPainted()
  // In the render where `hasPainted` turns true, this still holds false. React then renders again
  // at a lower priority, which urgent work can interrupt. So `ProductInformation` appears first,
  // and the heavier sections don't hold it up.
  const hasTime = useDeferredValue(hasPainted)

  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} testID="productPageTI">
        <ProductGallery product={product} hasPainted={hasPainted} />
        <ProductPriceActions product={product} slug={slug} />
        {hasPainted && <ProductInformation product={product} />}
        {hasTime && <FurtherSections product={product} />}
      </ScrollView>
      <ProductBottomBar product={product} />
    </>
  )
}

function FurtherSections({product}: Props) {
  // The list gets undefined while loading and an empty array when the answer has no data. A
  // failure shows a retry instead, so that it can't pass for a product without relevant ones.
  const relevant = useFetched(fetchProductRelevan(product.variation_id))

  return (
    <>
      <StoreCard product={product} />
      <ProductDetailTabs product={product} />
      <ReportProductEntry />
      <View paddingHorizontal={spacings.space16} gap={spacings.space20}>
        <SafetyWarning />
        <Text role="heading" type="fs18fw700White">
          Product relevan
        </Text>
      </View>
      <View paddingVertical={spacings.space12}>
        {relevant.status === 'failed' ? (
          <NextPageFailure onRetry={relevant.reload} />
        ) : (
          <RelevantProductList
            dataProduct={relevant.status === 'loading' ? undefined : (relevant.data ?? [])}
          />
        )}
      </View>
    </>
  )
}
