import {useNavigation} from '@react-navigation/native'

import {aProfileData} from '@/core/member/cells'
import {heldOrLoaded, profileAndStoreTask} from '@/core/member/tasks'
import {pushDestination, replaceRoute} from '@/core/navigation/openRoute'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {usePaymentRoad} from '@/shared/payment/road/usePaymentRoad'
import {PAYMENT_FAILED} from '@/shared/payment/texts'

import {reloadBalances, tellUnknownOutcome} from '../../outcome'
import {fetchSnapUrlTopUp} from '../coinWalletApi'
import {aPaymentConfirmationToUp, aTopUpDraft} from '../coinWalletState'
import {topUpKind} from '../rules'

const RESULT = 'PaymentConfirmationTopUp'

/** Pays a top-up like a purchase, but with its own request and result screen. */
export function useTopUpRoad() {
  const navigation = useNavigation()
  const {amount, method} = useCellValue(aTopUpDraft)

  return usePaymentRoad({
    method,
    amountDue: 0,
    confirmation: 'none',
    kindOf: topUpKind,
    noMethodText: 'Silakan pilih metode pembayaran',
    failureText: PAYMENT_FAILED,
    async send(payment) {
      const profile = await heldOrLoaded(aProfileData, profileAndStoreTask)
      return fetchSnapUrlTopUp({
        id: payment.method.payment_method_id,
        total: amount,
        memberid: profile?.member_id ?? '',
        phone: payment.phone,
      })
    },
    onPaid(record, {set, reset}) {
      set(aPaymentConfirmationToUp, record)
      reset(aTopUpDraft)
      void reloadBalances()
    },
    onUnknown({reset}) {
      reset(aTopUpDraft)
      void reloadBalances()
    },
    resultRoute: () => ({name: RESULT}),
    endings: {
      // Here, `paid` only means that the server accepted the top-up. The result screen says how to
      // pay, so it opens even if the member has gone to another screen.
      paid: result => (navigation.isFocused() ? replaceRoute(RESULT) : pushDestination(result)),
      refused: message => showSnackbar(message, SNACKBAR_LONG_MS),
      unknown: tellUnknownOutcome,
    },
  })
}
