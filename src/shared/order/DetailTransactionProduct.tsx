import {StyleSheet} from 'react-native'

import {BadgeRow} from '@/shared/product/badges'
import {isInstantProduct, isKilatProduct} from '@/shared/product/productFacts'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {TextType} from '@/ui/theme/fonts'
import {display, percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type StatusLook = {fill: string; type: TextType}

const PROCESSING: StatusLook = {fill: colors.yellow, type: 'fs10fw700Processed'}

const STATUS_LOOKS: Partial<Record<string, StatusLook>> = {
  '1': {fill: colors.backgroundStatusUnprocessed, type: 'fs10fw700Unprocessed'},
  '2': PROCESSING,
  '3': {fill: colors.backgroundStatusSending, type: 'fs10fw700Sending'},
  '4': {fill: colors.secondaryGreen, type: 'fs10fw700Done'},
  '5': {fill: colors.backgroundStatusCanceled, type: 'fs10fw700Canceled'},
  '6': {fill: colors.backgroundStatusComplain, type: 'fs10fw700Complain'},
}

type Props = {
  image?: string | null
  transactionID: string
  productName: string
  brandName: string
  /** The status in words. */
  status: string
  statusCode: string
  statusProductInstant?: string
  variationTenminStatus?: string
  statusProductTenmin?: string
}

/** Unused for now: no screen draws it. */
export function DetailTransactionProduct(order: Props) {
  const {fill, type} = STATUS_LOOKS[order.statusCode] ?? PROCESSING
  const isKilat = isKilatProduct({
    variation_tenmin_status: order.variationTenminStatus,
    status_product_tenmin: order.statusProductTenmin,
  })
  const isInstant =
    !isKilat && isInstantProduct({status_product_instant: order.statusProductInstant})

  return (
    <View row gap={spacings.space10}>
      <Image source={{uri: order.image ?? ''}} resizeMode="cover" style={styles.picture} />
      <View flex gap={spacings.space3}>
        <View row wrap alignItems="center" gap={spacings.space7}>
          <Text type="fs12fw500DarkGrey">{order.transactionID}</Text>
          <Text type={type} style={[styles.status, {backgroundColor: fill}]}>
            {order.status}
          </Text>
        </View>
        <Text type="fs14fw700White">{order.productName}</Text>
        {(isKilat || isInstant) && <BadgeRow isKilat={isKilat} isInstant={isInstant} />}
        <Text type="fs12fw700Primary">{order.brandName}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  picture: {
    width: percentOfWidth(15),
    height: display.halfScreenHeight * 0.15,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
  status: {
    paddingHorizontal: spacings.space5,
    paddingVertical: spacings.space2,
    borderRadius: radius.round4,
  },
})
