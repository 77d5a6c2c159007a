/*
 * Draws the foot of the older checkout: the chosen payment method, if there is one, above a single
 * button that either opens the choice of methods or starts the payment. What concerns the cart and
 * the payment comes in through `checkout`; the member's balance alone is read from a cell here,
 * for the note under the method.
 */
import {aDashboardData} from '@/core/member/cells'
import type {DashboardData} from '@/core/member/types'
import {useCellValue} from '@/core/state/useCell'
import {balanceKind} from '@/shared/payment/rules'
import type {PaymentMethod} from '@/shared/payment/types'
import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MethodField} from '../../components/MethodField'
import type {CartCheckout} from '../useCheckout'

export function LegacyCheckoutPayButton({checkout}: {checkout: CartCheckout}) {
  const {method, subtotal, road, openMethods} = checkout
  const wallet = useCellValue(aDashboardData)

  return (
    <View gap={spacings.space16}>
      {method && (
        <MethodField method={method} note={balanceNote(method, wallet)} onPress={openMethods} />
      )}
      <Button
        preset="button40activesuccess"
        text={method ? 'Bayar' : 'Pilih Pembayaran'}
        disabled={subtotal <= 0}
        loading={road.isPaying}
        onPress={method ? road.start : openMethods}
      />
    </View>
  )
}

/**
 * Any other kind falls through to undefined. While the wallet is null, coins still give `Rp.` with
 * nothing after it, but points give undefined.
 */
function balanceNote(method: PaymentMethod, wallet: DashboardData | null) {
  const kind = balanceKind(method)
  if (kind === 'coins') return `Rp.${wallet?.saldo_text ?? ''}`
  if (kind === 'points') return wallet?.point_text
}
