import {StyleSheet} from 'react-native'

import {thousandSeparator} from '@/core/format/money'
import {useCellValue} from '@/core/state/useCell'
import {BadgeRow} from '@/shared/product/badges'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {QuantityStepper} from '../../components/QuantityStepper'
import type {CartProductRecord} from '../../state/types'
import {setBuyNowQuantity} from '../buyNowEdits'
import {aCartStoreBuyNow, sShownLine} from '../buyNowState'
import {BuyNowNotes} from './BuyNowNotes'
import {BuyNowPaymentPicker} from './BuyNowPaymentPicker'

/** "Pesananmu": what is bought from whom, and the three things that the buyer may change. */
export function BuyNowOrderCard() {
  const store = useCellValue(aCartStoreBuyNow)
  const line = useCellValue(sShownLine)

  return (
    <View size="plain" style={styles.card}>
      <View separatorlightGrey size="plain" style={styles.heading}>
        <Text role="heading" type="fs16fw700White">
          Pesananmu
        </Text>
      </View>
      <View row size="plain" alignItems="center" gap={spacings.space8}>
        {store && <Image source={{uri: store.store_photo}} style={styles.storePhoto} />}
        <Text wrap type="fs14fw600White">
          {store?.store_name}
        </Text>
      </View>
      <Goods line={line} />
      {line && <BuyNowNotes line={line} />}
      {line && <BuyNowQtyStepper line={line} />}
      <BuyNowPaymentPicker />
    </View>
  )
}

function Goods({line}: {line: CartProductRecord | null}) {
  const isInstant = line?.status_product_instant === '1'
  const isKilat = !isInstant && line?.status_product_tenmin === '1'

  return (
    <View size="plain" gap={spacings.space4}>
      <View row size="plain" gap={spacings.space12}>
        <Text wrap type="fs16fw700White">
          {line?.product_name}
        </Text>
        <Text type="fs16fw700White">{`Rp ${thousandSeparator(line?.product_price_text || '0')}`}</Text>
      </View>
      {(isInstant || isKilat) && <BadgeRow isInstant={isInstant} isKilat={isKilat} />}
      <Text type="fs14fw600Primary">{line?.brand_name}</Text>
    </View>
  )
}

function BuyNowQtyStepper({line}: {line: CartProductRecord}) {
  return (
    <View row size="plain" alignItems="center" justifyContent="space-between">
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
  card: {
    gap: spacings.space8,
    padding: spacings.space12,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundInput,
  },
  heading: {paddingBottom: spacings.space8, marginBottom: spacings.space4},
  storePhoto: {width: spacings.space22, height: spacings.space22, borderRadius: spacings.space4},
})
