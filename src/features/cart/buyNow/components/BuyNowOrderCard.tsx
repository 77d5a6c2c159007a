/*
 * Draws the card of the order being bought: the store, the goods, the note, the quantity and the
 * payment method. It keeps no state itself; store and line come from two separate cells, and
 * either can be missing. The photo therefore waits for the store, and the note and the stepper
 * wait for the line, while the payment picker is drawn regardless.
 */
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {OrderCard, OrderGoods} from '../../components/OrderCard'
import {QuantityStepper} from '../../components/QuantityStepper'
import type {CartProductRecord} from '../../state/types'
import {setBuyNowQuantity} from '../buyNowEdits'
import {aCartStoreBuyNow, sShownLine} from '../buyNowState'
import {BuyNowNotes} from './BuyNowNotes'
import {BuyNowPaymentPicker} from './BuyNowPaymentPicker'

export function BuyNowOrderCard() {
  const store = useCellValue(aCartStoreBuyNow)
  const line = useCellValue(sShownLine)

  return (
    <OrderCard>
      <View row alignItems="center" gap={spacings.space8}>
        {store && <Image source={{uri: store.store_photo}} style={styles.storePhoto} />}
        <Text wrap type="fs14fw600White">
          {store?.store_name}
        </Text>
      </View>
      <OrderGoods line={line} />
      {line && <BuyNowNotes line={line} />}
      {line && <BuyNowQtyStepper line={line} />}
      <BuyNowPaymentPicker />
    </OrderCard>
  )
}

/**
 * Needs a line that exists, which the card checks first. A typed quantity is capped at the stock:
 * with 5 in stock, 12 becomes 5 and 3 stays 3. `fitTyped` sets no lower limit.
 */
function BuyNowQtyStepper({line}: {line: CartProductRecord}) {
  return (
    <View row alignItems="center" justifyContent="space-between">
      <Text type="fs14fw600White">Kuantitas</Text>
      <QuantityStepper
        quantity={line.product_qty}
        stock={line.product_stock}
        fitTyped={typed => Math.min(typed, line.product_stock)}
        onChange={setBuyNowQuantity}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  storePhoto: {width: spacings.space22, height: spacings.space22, borderRadius: spacings.space4},
})
