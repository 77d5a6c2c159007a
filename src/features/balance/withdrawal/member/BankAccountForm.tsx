import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {popToMainTabs} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {showSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {Verification} from '@/shared/pin/Verification'
import {FormField} from '@/ui/form/FormField'
import {Resting} from '@/ui/form/Resting'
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

/** Where the amount of the screen before it is to go. */
export function BankAccountForm({navigation}: ScreenProps<'VerifAndAccount'>) {
  const form = useForm(aBankAccountForm)
  const {bank, typedNumber} = form.values
  const request = useCellValue(sMemberWithdrawal)
  const hasAmount = useCellValue(sMemberAmount) > 0
  const isOnScreen = useIsOnScreen()
  const [successTitle, setSuccessTitle] = useState('')
  const withdrawal = useWithdrawal('member', ({isAccepted, message}) =>
    isAccepted ? setSuccessTitle(message) : showSnackbar(message),
  )

  // This screen shows no amount. There is none after a reload, and after a withdrawal that ended
  // while another screen was in front or without an answer.
  const isStranded = !hasAmount && !withdrawal.isSending && !successTitle && isOnScreen
  useEffect(() => {
    if (isStranded) navigation.popTo('Withdrawal')
  }, [isStranded, navigation])

  function finish() {
    setSuccessTitle('')
    void reloadBalances()
    popToMainTabs()
  }

  return (
    <Screen edges={['bottom']}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Resting when={withdrawal.isSending} style={styles.column}>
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
        </Resting>
      </ScrollView>
      <ButtonBar
        text="Kirim"
        disabled={!request}
        loading={withdrawal.isSending}
        onPress={() => request && withdrawal.begin(request)}
      />
      <Verification {...withdrawal.pinSheet} />
      <ModalConfirmation
        visible={Boolean(successTitle)}
        headerText={successTitle}
        positiveText="Konfirmasi"
        positivePress={finish}
        onRequestClose={finish}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({column: {gap: spacings.space12, padding: spacings.space16}})
