import {goBack, openRoute} from '@/core/navigation/openRoute'
import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'

import {ReloadedCheckout} from '../components/ReloadedCheckout'
import {LegacyCheckout} from './legacy/LegacyCheckout'
import {RevampCheckout} from './revamped/RevampCheckout'
import {sHasCheckout} from './state'

const CheckoutForm = withFeatureFlag('REVAMP_CART')(LegacyCheckout)(RevampCheckout)

/**
 * The checkout of the cart. It loads nothing itself: the cart has already requested the payment
 * methods.
 */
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
 * After a reload of the browser, the cart is no longer below this screen, so it has to be opened.
 */
function returnToCart() {
  goBack()
  openRoute('Cart')
}
