import {goBack, openRoute} from '@/core/navigation/openRoute'
import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'

import {ReloadedCheckout} from '../components/ReloadedCheckout'
import {LegacyCheckout} from './legacy/LegacyCheckout'
import {RevampCheckout} from './revamped/RevampCheckout'
import {sHasCheckout} from './state'

const CheckoutForm = withFeatureFlag('REVAMP_CART')(LegacyCheckout)(RevampCheckout)

/** Loads nothing itself: the cart has already requested the payment methods. */
export function Checkout() {
  const hasCheckout = useCellValue(sHasCheckout)

  return (
    <Screen edges={['bottom']}>
      {hasCheckout ? (
        <CheckoutForm />
      ) : (
        <ReloadedCheckout
          start="keranjang belanjamu"
          restart={{text: 'Lihat Keranjang', onPress: returnToCart}}
        />
      )}
    </Screen>
  )
}

/**
 * After a reload of the browser, the cart may no longer be below the checkout, so going back isn't
 * enough.
 */
function returnToCart() {
  goBack()
  openRoute('Cart')
}
