/*
 * Lets a member choose how much to withdraw and passes them on to the bank account step. The
 * wallet is read from a shared cell and requested again on mount, on return and on a pull, so the
 * limits follow the latest balance. Until there is a wallet, a spinner or a retry takes the place
 * of the form. The amount is checked on each render, and the button stays disabled while there is
 * a problem with it.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useOnReturn} from '@/core/hooks/useOnReturn'
import {DoGetDashboard} from '@/core/member/tasks'
import type {DashboardData} from '@/core/member/types'
import {openRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {LockedFields} from '@/ui/form/LockedFields'
import {AmountInput} from '@/ui/input/AmountInput'
import {Screen} from '@/ui/layout/Screen'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {useBriefPull} from '@/ui/list/useBriefPull'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'

import {ButtonBar, WithdrawAllCheckbox} from '../parts'
import {amountProblem, type AmountProblem} from '../rules'
import {useAmount} from '../useAmount'
import {DoWithdrawal, noteSeenWallet, sWallet} from '../withdrawalState'
import {FeeNotice} from './FeeNotice'
import {BalanceRow, PendingWithdrawalBanner} from './WalletSummary'

/**
 * No text is needed for 'aboveMaximum': the check below passes no maximum, so a member's amount is
 * limited by the balance alone.
 */
const HINTS: Partial<Record<AmountProblem, string>> = {
  belowMinimum: 'Minimal Rp20.000,-',
  aboveBalance: 'Nominal pencairan lebih besar dari saldo',
}

/** The first step of a member's withdrawal: the amount. */
export function WithdrawalAmountForm() {
  const wallet = useCellValue(sWallet)
  // While a withdrawal is being sent, the fields are locked and the button is disabled, so the
  // amount cannot be edited halfway.
  const isSending = DoWithdrawal().loading
  const load = DoGetDashboard()
  useMountEffect(() => load.execute())
  // The balance may have changed while the member was elsewhere. A wallet that is already there
  // stays on screen during this reload, because the spinner is used just when there is none.
  useOnReturn(() => void load.execute())

  const hasFailed = load.success && !isSending
  const whileNoWallet = hasFailed ? <LoadFailure onRetry={load.execute} /> : <Spinner />
  return (
    <Screen edges={['bottom']}>
      {wallet ? (
        <AmountForm wallet={wallet} isSending={isSending} onReload={load.execute} />
      ) : (
        whileNoWallet
      )}
    </Screen>
  )
}

type FormProps = {wallet: DashboardData; isSending: boolean; onReload: () => void}

function AmountForm({wallet, isSending, onReload}: FormProps) {
  const amount = useAmount('member', wallet.saldo)
  const pull = useBriefPull(onReload)
  // With a balance of 50.000, an amount of 60.000 gives 'aboveBalance', 10.000 gives
  // 'belowMinimum' and 20.000 gives no problem.
  const problem = amountProblem(amount.value, wallet.saldo)

  // The wallet that the amount was checked against is noted before the next step opens.
  function goOn() {
    noteSeenWallet(wallet)
    openRoute('VerifAndAccount')
  }

  // The input takes as many digits as the whole part of the balance has: 150000.5 allows 6. That
  // still lets 999999 through, so the balance check is needed as well. An amount of 0 is passed as
  // null, which leaves the field empty.
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" refreshControl={<PullToRefresh {...pull} />}>
        <LockedFields when={isSending} style={styles.column}>
          <PendingWithdrawalBanner wallet={wallet} />
          <BalanceRow wallet={wallet} />
          <Text type="fs16fw700White" marginTop={spacings.space8}>
            Jumlah Penarikan
          </Text>
          <AmountInput
            borderActive
            aria-label="Jumlah Penarikan"
            placeholder="0"
            maxLength={String(Math.floor(wallet.saldo)).length}
            amount={amount.value || null}
            onChange={amount.type}
            inputStyle={[fontType.fs20fw600White, problem && styles.wrong]}
          />
          <Text aria-live="polite" type="fs14fw600Red" style={styles.hint}>
            {problem && HINTS[problem]}
          </Text>
          <WithdrawAllCheckbox amount={amount} />
          <FeeNotice />
        </LockedFields>
      </ScrollView>
      <ButtonBar
        text="Tarik Dana"
        disabled={Boolean(problem) || isSending}
        loading={isSending}
        onPress={goOn}
      />
    </>
  )
}

/**
 * The hint keeps its height when it is empty, so the fields below do not jump when a problem
 * appears or goes away.
 */
const styles = StyleSheet.create({
  column: {gap: spacings.space8, padding: spacings.space16},
  wrong: {color: colors.red},
  hint: {minHeight: spacings.space20, lineHeight: spacings.space20},
})
