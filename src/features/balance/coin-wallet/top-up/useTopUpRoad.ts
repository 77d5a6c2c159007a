import {useNavigation} from '@react-navigation/native'

import {aProfileData} from '@/core/member/cells'
import {openDestination, replaceRoute} from '@/core/navigation/openRoute'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {usePaymentRoad} from '@/shared/payment/road/usePaymentRoad'
import {PAYMENT_FAILED} from '@/shared/payment/texts'
import type {ChosenMethod} from '@/shared/payment/types'

import {reloadBalances, tellUnknownOutcome} from '../../outcome'
import {fetchSnapUrlTopUp} from '../coinWalletApi'
import {aPaymentConfirmationToUp, clearTopUpForm} from '../coinWalletState'
import {topUpKind} from '../rules'

const RESULT = 'PaymentConfirmationTopUp'

/** The payment road, with the top-up's own request and endings. */
export function useTopUpRoad(amount: number, method: ChosenMethod | null) {
  const navigation = useNavigation()

  return usePaymentRoad({
    method,
    amountDue: 0,
    confirmation: 'none',
    kindOf: topUpKind,
    noMethodText: 'Silakan pilih metode pembayaran',
    failureText: PAYMENT_FAILED,
    send: payment =>
      fetchSnapUrlTopUp({
        id: payment.method.payment_method_id,
        total: amount,
        memberid: readCell(aProfileData)?.member_id ?? '',
        phone: payment.phone,
      }),
    onPaid(record, {set}) {
      set(aPaymentConfirmationToUp, record)
      clearTopUpForm()
      reloadBalances()
    },
    onUnknown: clearTopUpForm,
    resultRoute: () => ({name: RESULT}),
    endings: {
      // Who has left in the meantime must still learn where to pay, and keeps the screen in front.
      paid: result => (navigation.isFocused() ? replaceRoute(RESULT) : openDestination(result)),
      refused: message => showSnackbar(message, SNACKBAR_LONG_MS),
      unknown: tellUnknownOutcome,
    },
  })
}
