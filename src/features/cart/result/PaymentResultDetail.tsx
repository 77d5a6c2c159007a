/*
 * Lists the transaction code, the payment method and the total of a payment as titled rows within
 * a ticket part. It holds no state and draws whatever record it is given.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {thousandSeparator} from '@/core/format/money'
import {wholeNumber} from '@/shared/payment/rules'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {TicketPart} from './TicketPart'

/**
 * The total is cut to whole rupiah before the separators are added: "150000.75" is shown as "Rp
 * 150.000". The tile of the bank's picture is left out when the record has no picture.
 */
export function PaymentResultDetail({record}: {record: PaymentConfirmationRecord}) {
  return (
    <TicketPart title="Detail Pembayaran">
      <Row title="ID Transaksi">
        <Text right selectable type="fs14fw600White" style={styles.value}>
          {record.transaction_code}
        </Text>
      </Row>
      <Row title="Metode Pembayaran">
        <Text right type="fs14fw600White" style={styles.value}>
          {record.bank_name}
        </Text>
        {record.bank_image ? (
          <View style={[styles.tile, !record.link_type && styles.roundTile]}>
            <Image source={{uri: record.bank_image}} resizeMode="contain" />
          </View>
        ) : null}
      </Row>
      <Row title="Total">
        <Text type="fs16fw700Primary">{`Rp ${thousandSeparator(wholeNumber(record.total))}`}</Text>
      </Row>
    </TicketPart>
  )
}

/**
 * The title grows to push the value to the right edge, and a long value shrinks, so it wraps
 * instead of running out of the row.
 */
function Row({title, children}: {title: string; children: ReactNode}) {
  return (
    <View style={styles.row}>
      <Text type="fs14fw500DarkGrey" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  )
}

/**
 * `roundTile` comes after `tile` in the style list, so its width and radius win. Its width equals
 * the height of `tile`, which makes the tile square before the corners are rounded.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    minHeight: spacings.space32,
  },
  title: {flexGrow: 1},
  value: {flexShrink: 1},
  tile: {
    width: spacings.space40,
    height: spacings.space24,
    padding: spacings.space2,
    overflow: 'hidden',
    borderRadius: radius.round4,
    backgroundColor: colors.white,
  },
  roundTile: {width: spacings.space24, borderRadius: radius.round12},
})
