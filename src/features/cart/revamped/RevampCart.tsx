/*
 * Draws the cart screen by load status: a spinner while loading, a failure notice, or the product
 * list with the pay bar below it. One reload function serves both the retry after a failure and
 * pull-to-refresh, and isRefreshing goes only to the list.
 */
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Screen} from '@/ui/layout/Screen'

import {CartSpinner} from '../components/CartSpinner'
import {useCartLoad} from '../editing/useCartLoad'
import {REVAMPED_CART} from '../state/designs'
import {RevampCartCheckoutBar} from './bar/RevampCartCheckoutBar'
import {RevampCartBody} from './list/RevampCartBody'
import {forgetLastVisit} from './state'

export function RevampCart() {
  const {status, isRefreshing, reload} = useCartLoad(REVAMPED_CART)
  useMountEffect(forgetLastVisit)

  return (
    <Screen edges={['bottom']}>
      {status === 'loading' && <CartSpinner />}
      {status === 'failed' && <LoadFailure onRetry={reload} />}
      {status === 'ready' && (
        <>
          <RevampCartBody isRefreshing={isRefreshing} onRefresh={reload} />
          <RevampCartCheckoutBar />
        </>
      )}
    </Screen>
  )
}
