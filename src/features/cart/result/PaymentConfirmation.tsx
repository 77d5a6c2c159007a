import {ScrollView, StyleSheet} from 'react-native'

import {thousandSeparator} from '@/core/format/money'
import {goBack} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {fetchCounter} from '@/shared/notifications/counters'
import {MethodLogo} from '@/shared/payment/methods/MethodLogo'
import {aPaymentConfirmation} from '@/shared/payment/paymentState'
import {Copyable} from '@/shared/payment/result/Copyable'
import {PaymentAccount} from '@/shared/payment/result/PaymentAccount'
import {wholeNumber} from '@/shared/payment/rules'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'
import {Button} from '@/ui/buttons/Button'
import {CounterTimer} from '@/ui/countdown/CounterTimer'
import {Screen} from '@/ui/layout/Screen'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {NoPayment} from '../components/NoPayment'

const SHOP_AGAIN = {
  text: 'Belanja Lagi',
  onPress() {
    void runTask(fetchCounter)
    goBack()
  },
}

/** The result of the legacy checkout. It asks for nothing, and shows what the payment has left. */
export function PaymentConfirmation() {
  const record = useCellValue(aPaymentConfirmation)

  return (
    <Screen edges={['bottom']}>
      {record ? (
        <ScrollView contentContainerStyle={styles.content}>
          <PaymentConfirmationCard record={record} />
        </ScrollView>
      ) : (
        <NoPayment action={SHOP_AGAIN} />
      )}
    </Screen>
  )
}

function PaymentConfirmationCard({record}: {record: PaymentConfirmationRecord}) {
  const isWaiting = record.va_number !== ''

  return (
    <View size="plain" style={styles.card}>
      {record.expire_time ? (
        <View size="plain" width={spacings.space200} marginBottom={spacings.space8}>
          <CounterTimer endTime={record.expire_time} />
        </View>
      ) : null}

      <Heading text="Transaksi berhasil dengan kode:" />
      <Copyable value={record.transaction_code} message="Kode transaksi tersalin!">
        <Text center type="fs24fw700White">
          {record.transaction_code}
        </Text>
      </Copyable>

      <Heading
        text={
          isWaiting
            ? 'Silakan lakukan pembayaran ke:'
            : 'Pembayaran telah selesai dilakukan menggunakan: '
        }
      />
      <View row alignItems="center" gap={spacings.space12} maxWidth="100%">
        <MethodLogo source={{uri: record.bank_image}} size={spacings.space48} />
        <Text type="fs18fw700White" style={styles.method}>
          {record.bank_name}
        </Text>
      </View>
      <PaymentAccount accountNumber={record.va_number} linkType={record.link_type} />

      <Heading text={isWaiting ? 'Jumlah Transfer' : 'Sebesar'} />
      <Copyable value={record.total} message="Jumlah transfer tersalin!">
        <Text type="fs24fw700White">
          <Text type="fs24fw700Primary">{'Rp '}</Text>
          {`${thousandSeparator(wholeNumber(record.total))},-`}
        </Text>
      </Copyable>

      <Button preset="button48activeBig" {...SHOP_AGAIN} style={styles.button} />
    </View>
  )
}

function Heading({text}: {text: string}) {
  return (
    <Text center type="fs16fw500DarkGrey" marginTop={spacings.space12}>
      {text}
    </Text>
  )
}

const styles = StyleSheet.create({
  content: {padding: spacings.space16},
  card: {
    alignItems: 'center',
    padding: spacings.space16,
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundProduct,
  },
  method: {flexShrink: 1},
  button: {alignSelf: 'stretch', marginTop: spacings.space16},
})
