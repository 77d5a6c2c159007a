import {goBack, openRoute} from '@/core/navigation/openRoute'
import {withFeatureFlag} from '@/core/remoteConfig/withFeatureFlag'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'

import {ReloadedCheckout} from '../components/ReloadedCheckout'
import {LegacyCheckout} from './legacy/LegacyCheckout'
import {RevampCheckout} from './revamped/RevampCheckout'
import {sHasCheckout, sRefusal} from './state'

const CheckoutForm = withFeatureFlag('REVAMP_CART')(LegacyCheckout)(RevampCheckout)

/** Loads nothing itself: the cart has already requested the payment methods. */
export function Checkout() {
  const hasCheckout = useCellValue(sHasCheckout)

  return <Screen edges={['bottom']}>{hasCheckout ? <CheckoutForm /> : <ClosedCheckout />}</Screen>
}

/** The cart has changed, for example because a product has sold out or was paid for. */
function ClosedCheckout() {
  const refusal = useCellValue(sRefusal)
  const restart = {text: 'Lihat Keranjang', onPress: returnToCart}
  if (!refusal) return <ReloadedCheckout start="keranjang belanjamu" restart={restart} />

  return (
    <Empty picture="notFound" title="Pembayaran gagal" text={refusal}>
      <Button preset="button48activeBig" {...restart} style={{marginTop: spacings.space12}} />
    </Empty>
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
