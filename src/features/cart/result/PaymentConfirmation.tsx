/*
 * Shows the outcome of a checkout from the record that the checkout left in a cell. The outer
 * component reads the cell, and the card passes the record to `usePaymentResult`, which may
 * replace it with newer server state or withdraw it after a refusal.
 */
import {goBack} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {fetchCounter} from '@/shared/notifications/counters'
import {aPaymentConfirmation} from '@/shared/payment/paymentState'
import {Copyable} from '@/shared/payment/result/Copyable'
import {Countdown, ResultCard, ResultHeading, WhatToPay} from '@/shared/payment/result/resultCard'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'
import {Screen} from '@/ui/layout/Screen'
import {Text} from '@/ui/Text'

import {NoPayment} from '../components/NoPayment'
import {usePaymentResult} from './state'

const SHOP_AGAIN = {
  text: 'Belanja Lagi',
  onPress() {
    // Not awaited, so the screen closes at once, whether or not the counter could be loaded.
    void runTask(fetchCounter)
    goBack()
  },
}

const MAY_BE_ORDERED =
  'Pesananmu mungkin sudah dibuat. Cek Riwayat Transaksi sebelum berbelanja lagi.'

/** The result of the legacy checkout. After a reload of the browser, it has nothing to show. */
export function PaymentConfirmation() {
  const left = useCellValue(aPaymentConfirmation)

  // `usePaymentResult` takes `left` as its initial state. The key remounts the card for another
  // transaction, which would otherwise still show the previous record.
  return (
    <Screen edges={['bottom']}>
      <PaymentCard key={left?.transaction_code} left={left} />
    </Screen>
  )
}

function PaymentCard({left}: {left: PaymentConfirmationRecord | null}) {
  const {record, refusal} = usePaymentResult(left)
  // With an empty cell there is no code to ask for, hence no refusal either, and the general
  // warning is shown.
  if (!record) return <NoPayment text={refusal ?? MAY_BE_ORDERED} restart={SHOP_AGAIN} />

  return (
    <ResultCard action={SHOP_AGAIN}>
      <Countdown record={record} />
      <ResultHeading text="Transaksi berhasil dengan kode:" />
      <Copyable value={record.transaction_code} message="Kode transaksi tersalin!">
        <Text center type="fs24fw700White">
          {record.transaction_code}
        </Text>
      </Copyable>
      <WhatToPay record={record} copiedText="Jumlah transfer tersalin!" />
    </ResultCard>
  )
}
