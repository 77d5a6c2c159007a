import {useEffect} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {goBack} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {PaymentSteps} from '@/shared/payment/road/PaymentSteps'
import {LockedFields} from '@/ui/form/LockedFields'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ReloadedCheckout} from '../components/ReloadedCheckout'
import {loadBuyNowMethods, resendOrder} from './buyNowEdits'
import {aCartProductBuyNow, aHasAskedForMethods, closeBuyNow} from './buyNowState'
import {BuyNowOrderCard} from './components/BuyNowOrderCard'
import {BuyNowPayBar} from './components/BuyNowPayBar'
import {BuyNowSummary} from './components/BuyNowSummary'
import {useBuyNowRoad} from './useBuyNowRoad'

/** Shows the order that "Beli Langsung" on the product's page has created. */
export function CheckoutBuyNow() {
  const hasOrder = useCellValue(aCartProductBuyNow) !== null
  useMountEffect(() => closeBuyNow)

  return (
    <Screen edges={['bottom']}>
      {hasOrder ? (
        <OrderPage />
      ) : (
        <ReloadedCheckout
          start="halaman produk"
          restart={{text: 'Belanja Lagi', onPress: goBack}}
        />
      )}
    </Screen>
  )
}

function OrderPage() {
  const road = useBuyNowRoad()
  const hasAsked = useCellValue(aHasAskedForMethods)

  // Another order may replace this one while the checkout is open, and needs its own payment
  // methods. `resendOrder` undoes a late change that was meant for an earlier order.
  useEffect(() => {
    if (hasAsked) return
    void loadBuyNowMethods()
    resendOrder()
  }, [hasAsked])

  return (
    <>
      <View flex>
        <ScrollView keyboardShouldPersistTaps="handled">
          <LockedFields when={road.isPaying} style={styles.content}>
            <BuyNowOrderCard />
            <BuyNowSummary />
          </LockedFields>
        </ScrollView>
        <BuyNowPayBar road={road} />
      </View>
      <PaymentSteps road={road} />
    </>
  )
}

const styles = StyleSheet.create({
  content: {gap: spacings.space20, padding: spacings.space16},
})
