import {useState} from 'react'

import {useHasPainted} from '@/core/hooks/useHasPainted'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {requestMissingProfile} from '@/core/member/tasks'
import {goBack} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {Header} from '@/shared/header/Header'
import {HeaderIcons} from '@/shared/header/HeaderIcons'
import {askAhead} from '@/shared/product/productDetail'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

import {ProductDetailBody} from './ProductDetailBody'
import {fetchProductDetail} from './productDetailState'

/** A product's page. Several can be open at once, so each keeps its own copy of the product. */
export function ProductDetail({route}: ScreenProps<'ProductDetail'>) {
  const params = route.params ?? {}
  // Sends the request before the page is on screen. `fetchProductDetail` then takes the answer.
  useState(() => askAhead(params))
  const detail = useFetched(fetchProductDetail(params, route.key))
  const product = detail.data?.[0]

  // The profile tells whether this is the member's own product, which they can't buy.
  useMountEffect(requestMissingProfile)

  if (detail.status === 'loading') {
    return (
      <Screen>
        <Spinner color={colors.blue} />
      </Screen>
    )
  }

  return (
    <Screen>
      <Header haveArrowBack headerText="Detail Produk" icons={<LaterIcons />} />
      {product ? (
        <ProductDetailBody key={product.variation_id} product={product} slug={params.slug} />
      ) : detail.status === 'failed' ? (
        <LoadFailure onRetry={detail.reload} />
      ) : (
        <NotFound />
      )}
    </Screen>
  )
}

/** Drawn after the first paint, so that the price shows sooner. */
const LaterIcons = () => (useHasPainted() ? <HeaderIcons /> : null)

function NotFound() {
  return (
    <>
      <Empty picture="notFound" text="Produk tidak ditemukan atau telah dihapus" />
      <Button
        preset="button48activesuccess"
        text="Kembali"
        onPress={goBack}
        style={{margin: spacings.space16}}
      />
    </>
  )
}
