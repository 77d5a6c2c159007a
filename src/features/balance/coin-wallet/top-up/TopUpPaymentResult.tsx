/*
 * Draws what a member needs to pay a top-up: the time left, the amount to transfer and the payment
 * steps. It keeps no state: everything shown comes from `record`, and the card's button calls
 * `onCheck`.
 */
import {PaymentInstructions} from '@/shared/payment/result/PaymentInstructions'
import {Countdown, ResultCard, WhatToPay} from '@/shared/payment/result/resultCard'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {record: PaymentConfirmationRecord; onCheck: () => void}

/**
 * The steps and their heading go together: with an empty `payment_instruction` neither is drawn.
 */
export function TopUpPaymentResult({record, onCheck}: Props) {
  return (
    <ResultCard action={{text: 'Cek Pembayaran', onPress: onCheck}}>
      <Countdown record={record} title="Lakukan Pembayaran Dalam" />
      <WhatToPay record={record} copiedText="Jumlah transfer berhasil tersalin!" />
      {record.payment_instruction.length > 0 && (
        <View width="100%" marginTop={spacings.space12}>
          <Text center role="heading" type="fs16fw700White">
            Cara Pembayaran
          </Text>
          <PaymentInstructions instructions={record.payment_instruction} />
        </View>
      )}
    </ResultCard>
  )
}
