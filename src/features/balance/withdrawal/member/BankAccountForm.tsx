/*
 * Collects the bank, the account holder's name and the account number, then sends the member's
 * withdrawal after a PIN check. The typed values live in a shared form cell, and the request is
 * read from another cell that also decides whether the button works. An accepted withdrawal opens
 * a dialog that leads back to the main tabs, while a refusal leaves the member on the form.
 * Without an amount from the first step, the screen goes back there.
 */
import {useEffect} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useOutcomeDialog} from '@/core/hooks/useOutcomeDialog'
import {popToMainTabs} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {showSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {Verification} from '@/shared/pin/Verification'
import {FormField} from '@/ui/form/FormField'
import {LockedFields} from '@/ui/form/LockedFields'
import {useForm} from '@/ui/form/useForm'
import {Screen} from '@/ui/layout/Screen'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {reloadBalances} from '../../outcome'
import {ButtonBar} from '../parts'
import {isAccountText} from '../rules'
import {useWithdrawal} from '../useWithdrawal'
import {aBankAccountForm, sMemberAmount, sMemberWithdrawal} from '../withdrawalState'
import {BankField} from './BankField'

/**
 * The second step of a member's withdrawal: the bank account. The amount comes from
 * `WithdrawalAmountForm`.
 */
export function BankAccountForm({navigation}: ScreenProps<'VerifAndAccount'>) {
  const form = useForm(aBankAccountForm)
  const {bank, typedNumber} = form.values
  const request = useCellValue(sMemberWithdrawal)
  const hasAmount = useCellValue(sMemberAmount) > 0
  const isOnScreen = useIsOnScreen()
  // The outcome is just the title text, so a non-empty outcome is also what makes the dialog
  // visible.
  const success = useOutcomeDialog<string>(title => title)
  // A refusal goes to the snackbar, so the filled fields stay usable for another attempt.
  const withdrawal = useWithdrawal('member', ({isAccepted, message}) =>
    isAccepted ? success.tell(message) : showSnackbar(message),
  )

  // Having no amount is not enough to leave. During sending or while the success dialog is open,
  // going back would take the result away from the member, and a screen that is out of view must
  // not navigate.
  const isStranded = !hasAmount && !withdrawal.isSending && !success.outcome && isOnScreen
  useEffect(() => {
    if (isStranded) navigation.popTo('Withdrawal')
  }, [isStranded, navigation])

  // Runs for the button and for dismissing the dialog, so both ways out refresh the balances. The
  // reload is not awaited, so leaving does not wait for the network.
  function finish() {
    success.close()
    void reloadBalances()
    popToMainTabs()
  }

  return (
    <Screen edges={['bottom']}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <LockedFields when={withdrawal.isSending} style={styles.column}>
          <Text type="fs16fw700White">Masukkan Informasi Bank</Text>
          <BankField bank={bank} onPick={picked => form.change({bank: picked})} />
          <FormField
            {...form.field('accountName', {next: 'typedNumber'})}
            placeholder="Nama Pemilik Rekening"
          />
          <FormField
            {...form.field('typedNumber')}
            placeholder="No Rekening"
            keyboardType="number-pad"
            problem={
              isAccountText(typedNumber) ? undefined : 'No Rekening hanya boleh berisi angka'
            }
          />
          {bank && (
            <Text type="fs14fw500DarkGrey">{`Biaya penarikan dana Rp ${bank.withdraw_fee_text}`}</Text>
          )}
        </LockedFields>
      </ScrollView>
      <ButtonBar
        text="Kirim"
        disabled={!request}
        loading={withdrawal.isSending}
        onPress={() => request && withdrawal.begin(request)}
      />
      <Verification {...withdrawal.pinSheet} />
      <ModalConfirmation
        visible={Boolean(success.outcome)}
        headerText={success.outcome}
        positiveText="Konfirmasi"
        positivePress={finish}
        onRequestClose={finish}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({column: {gap: spacings.space12, padding: spacings.space16}})
