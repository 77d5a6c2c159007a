/*
 * Runs a store's withdrawal from amount to result. The dashboard supplies the balance and any
 * amount still waiting, and a second request supplies the payout account. Pressing the button
 * opens a question, confirming it starts the withdrawal with its PIN sheet, and the verdict is
 * then shown in a dialog. Closing that dialog reloads the dashboard, so the next attempt is judged
 * by the new balance.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {toCurrency} from '@/core/format/money'
import {useOnSight} from '@/core/hooks/useOnSight'
import {useOutcomeDialog} from '@/core/hooks/useOutcomeDialog'
import {useFetched} from '@/core/query/useFetched'
import {fetchRekening} from '@/features/seller-store/account/sellerStoreApi'
import {storeDashboardSource} from '@/features/seller-store/dashboard/storeDashboardState'
import {Verification} from '@/shared/pin/Verification'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {LockedFields} from '@/ui/form/LockedFields'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ButtonBar} from '../parts'
import {amountProblem, STORE_MAX_AMOUNT} from '../rules'
import {useAmount} from '../useAmount'
import {ACCEPTED_TITLE, useWithdrawal, type Verdict} from '../useWithdrawal'
import {PayoutNotice} from './PayoutNotice'
import {WithdrawalAmountInput} from './WithdrawalAmountInput'

const UNDER_REVIEW = 'Admin akan segera melakukan review penarikan saldo kamu.'

/** Withdraws the store's balance to its payout account, one withdrawal at a time. */
export function WithdrawalForm() {
  const store = useFetched(storeDashboardSource)
  const payout = useFetched(fetchRekening())
  // Counts as 0 until the dashboard arrives, which is too little for any withdrawal.
  const balance = store.data?.member_store_saldo ?? 0
  const amount = useAmount('store', balance)
  const [isAsking, setAsking] = useState(false)
  const {outcome: verdict, ...result} = useOutcomeDialog<Verdict>(({message}) => message)
  const withdrawal = useWithdrawal('store', result.tell)
  useOnSight(store.reload)

  // An amount that is still waiting blocks a new withdrawal. Before the data arrives this is
  // false, but the button is then disabled by the running load.
  const isOnHold = (store.data?.member_store_withdraw_total ?? 0) > 0
  const problem = amountProblem(amount.value, balance, STORE_MAX_AMOUNT)
  // A loaded account without a number counts as no account. The notice then offers a retry and the
  // button stays disabled.
  const account = payout.data?.rekening_number ? payout.data : undefined
  // After a failed reload, the old balance is not shown: it may be from before a withdrawal.
  const lacksBalance = store.hasFailed || (!store.data && !store.isFetching)
  // Blocks the button during reloads too, so no withdrawal starts on a balance or an account that
  // is being replaced.
  const isBusy = store.isFetching || payout.isFetching || withdrawal.isSending

  // The question closes before the PIN sheet is started, so the two do not overlap. The account is
  // checked again because it may have gone since the question was opened. The request leaves here
  // without a PIN, and for a store the bank is given by name.
  function askForPin() {
    setAsking(false)
    if (!account) return
    const {rekening_bank: bank, rekening_nama: accname, rekening_number: rekening} = account
    withdrawal.begin({bank, accname, rekening, total: amount.value})
  }

  // Reloads after a refusal as well as after an acceptance, as either may mean that the balance on
  // screen is out of date.
  function closeVerdict() {
    result.close()
    store.reload()
  }

  // The dialogs and the PIN sheet stand outside the balance check. If a reload fails, the form
  // gives way to the retry, but an open verdict stays readable.
  return (
    <>
      {lacksBalance ? (
        <LoadFailure onRetry={store.reload} />
      ) : (
        <>
          <ScrollView keyboardShouldPersistTaps="handled">
            <LockedFields when={withdrawal.isSending} style={styles.column}>
              <StoreBalanceHeader balance={balance} isLoading={store.isFetching} />
              <WithdrawalAmountInput amount={amount} problem={problem} isOnHold={isOnHold} />
              <PayoutNotice
                account={account}
                isLoading={payout.isFetching}
                onRetry={payout.reload}
              />
            </LockedFields>
          </ScrollView>
          <ButtonBar
            text="Tarik Dana"
            disabled={isOnHold || isBusy || !account || Boolean(problem)}
            loading={withdrawal.isSending}
            onPress={() => setAsking(true)}
          />
        </>
      )}
      <ModalConfirmation
        visible={isAsking}
        headerText="Konfirmasi"
        textDesc={`Apakah Anda yakin untuk menarik dana sebesar ${toCurrency(amount.value)} dari Saldo Toko Anda?`}
        positiveText="OK"
        positivePress={askForPin}
        onRequestClose={() => setAsking(false)}
      />
      <Verification {...withdrawal.pinSheet} />
      <ModalConfirmation
        visible={Boolean(verdict)}
        headerText={verdict?.isAccepted ? ACCEPTED_TITLE : 'Penarikan Gagal'}
        textDesc={verdict?.isAccepted ? UNDER_REVIEW : verdict?.message}
        positiveText="OK"
        positivePress={closeVerdict}
        onRequestClose={closeVerdict}
      />
    </>
  )
}

/**
 * The box around the amount has a fixed height, so the card keeps its size when the spinner
 * replaces the text. The balance is rounded down to whole rupiah: 150000.75 is shown as 150000,
 * not as more than the store has.
 */
function StoreBalanceHeader({balance, isLoading}: {balance: number; isLoading: boolean}) {
  return (
    <View style={styles.card}>
      <Text type="fs14fw600DarkGrey">Saldo Toko</Text>
      <View height={spacings.space36} justifyContent="center">
        {isLoading ? (
          <Spinner inline />
        ) : (
          <Text type="fs26fw700White">{toCurrency(Math.floor(balance))}</Text>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  column: {gap: spacings.space16, padding: spacings.space16},
  card: {
    alignItems: 'flex-start',
    padding: spacings.space12,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundProduct,
  },
})
