/*
 * Shows the result of a payment, either from the record that the checkout left in a cell or, when
 * the route names another transaction, from the server. The outer component wires the header's
 * back button and remounts the inner one for each new code. The inner one picks between spinner,
 * ticket, retry and refusal. The ways out that are defined here empty the cell before they
 * navigate, so a later visit starts without the old record.
 */
import {useLayoutEffect, useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {goBack, ownStack, popToMainTabs, resetRoot} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {openHistory} from '@/features/orders/history/transactionListState'
import {fetchCounter} from '@/shared/notifications/counters'
import {aPaymentConfirmationBuyNow} from '@/shared/payment/paymentState'
import {PaymentInstructions} from '@/shared/payment/result/PaymentInstructions'
import {Button} from '@/ui/buttons/Button'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {NoPayment} from '../components/NoPayment'
import {PaymentResultDetail} from './PaymentResultDetail'
import {PaymentResultStatus} from './PaymentResultStatus'
import {usePaymentResult} from './state'
import {TicketPart} from './TicketPart'

/** The last screen of buy now and of the revamped checkout. */
export function PaymentResultScreen({route, navigation}: ScreenProps<'PaymentConfirmationBuyNow'>) {
  // An empty code means "the payment that is held": the record then counts as own, and its own
  // code is used for later requests.
  const transactionCode = route.params?.transactionCode ?? ''

  // A layout effect runs before the screen is painted, so the header does not first appear with
  // another back button.
  useLayoutEffect(() => {
    // An `index` of 2 or more goes back one screen, while at 0 or 1 the whole root is reset.
    function leave() {
      writeCell(aPaymentConfirmationBuyNow, null)
      // If the member left the checkout during the payment, the result opened above another screen:
      // go back to that one.
      if (navigation.getState().index > 1) goBack()
      else resetRoot(ownStack())
    }
    navigation.setOptions({headerLeft: () => <HeaderBackButton onPress={leave} />})
  }, [navigation])

  // The key gives another code a fresh `held` and fresh hook state, so nothing of the previous
  // payment carries over.
  return (
    <Screen edges={['bottom']}>
      <PaymentResult key={transactionCode} transactionCode={transactionCode} />
    </Screen>
  )
}

function PaymentResult({transactionCode}: {transactionCode: string}) {
  // Read only once: leaving the screen empties the cell, and that must not start a request.
  const [held] = useState(useCellValue(aPaymentConfirmationBuyNow))
  // The record of another transaction must never show, or the member would transfer the money to
  // the wrong account.
  const isOwn = !transactionCode || held?.transaction_code === transactionCode
  // With T1 held and T1 in the route, the record shows without a request. With INV1001 in the
  // route, the hook gets null and asks the server for INV1001 at once.
  const {record, status, refusal, reload} = usePaymentResult(isOwn ? held : null, transactionCode)

  // The status is "ready" as long as there is a record, so asking again in the background does not
  // replace the ticket with a spinner.
  if (status === 'loading') {
    return (
      <View size="normal" flex justifyContent="center">
        <Spinner />
      </View>
    )
  }
  // Only a failed load offers a retry. A refusal, or an answer without a record, ends in
  // `NoPayment`. The two buttons stay below in each of these cases.
  return (
    <>
      {record ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <View style={styles.ticket}>
            <PaymentResultStatus record={record} />
            <PaymentResultDetail record={record} />
            {record.payment_instruction.length > 0 && (
              <TicketPart title="Cara Pembayaran">
                <PaymentInstructions instructions={record.payment_instruction} />
              </TicketPart>
            )}
          </View>
        </ScrollView>
      ) : status === 'failed' ? (
        <LoadFailure onRetry={reload} />
      ) : (
        <NoPayment text={refusal} />
      )}
      <View row style={styles.actions}>
        <Button preset="button35" text="Belanja Lagi" onPress={shopAgain} style={styles.action} />
        <Button
          preset="button35activesuccess"
          text="Cek Transaksi"
          onPress={checkTransactions}
          style={styles.action}
        />
      </View>
    </>
  )
}

function shopAgain() {
  void runTask(fetchCounter)
  writeCell(aPaymentConfirmationBuyNow, null)
  popToMainTabs()
}

function checkTransactions() {
  // The result is closed first, so the pop to the main tabs can't run after the history has
  // opened.
  shopAgain()
  openHistory()
}

const styles = StyleSheet.create({
  content: {padding: spacings.space16},
  ticket: {borderRadius: radius.round12, backgroundColor: colors.backgroundImage},
  actions: {
    gap: spacings.space14,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space4,
  },
  action: {flex: 1},
})
