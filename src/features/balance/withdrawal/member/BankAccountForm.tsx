import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {popToMainTabs} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {showSnackbar} from '@/core/snackbar'
import {readCell, resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Verification} from '@/shared/pin/Verification'
import {FormField} from '@/ui/form/FormField'
import {useForm} from '@/ui/form/useForm'
import {Screen} from '@/ui/layout/Screen'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {reloadBalances} from '../../outcome'
import {ButtonBar} from '../parts'
import {isAccountText} from '../rules'
import {useWithdrawal} from '../useWithdrawal'
import {aBankAccountForm, aTotalWithdrawal, sMemberWithdrawal} from '../withdrawalState'
import {BankField} from './BankField'

/** Where the amount of the screen before it is to go. */
export function BankAccountForm({navigation}: ScreenProps<'VerifAndAccount'>) {
  const form = useForm(aBankAccountForm)
  const {bank, typedNumber} = form.values

  useMountEffect(() => {
    // A reload or an address brings no amount, and this screen does not show one.
    if (!readCell(aTotalWithdrawal)) navigation.popTo('Withdrawal')
  })
  useEffect(() => () => resetCell(aTotalWithdrawal), [])

  return (
    <Screen edges={['bottom']}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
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
          problem={isAccountText(typedNumber) ? undefined : 'No Rekening hanya boleh berisi angka'}
        />
        {bank && (
          <Text type="fs14fw500DarkGrey">{`Biaya penarikan dana Rp ${bank.withdraw_fee_text}`}</Text>
        )}
      </ScrollView>
      <WithdrawalSubmit />
    </Screen>
  )
}

function WithdrawalSubmit() {
  const request = useCellValue(sMemberWithdrawal)
  const [successTitle, setSuccessTitle] = useState('')
  const withdrawal = useWithdrawal('member', ({isAccepted, message}) => {
    if (!isAccepted) return showSnackbar(message)
    // The amount is spent: from here on "Kirim" has nothing to send.
    resetCell(aTotalWithdrawal)
    setSuccessTitle(message)
  })

  function finish() {
    setSuccessTitle('')
    reloadBalances()
    popToMainTabs()
  }

  return (
    <>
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
    </>
  )
}

const styles = StyleSheet.create({column: {gap: spacings.space12, padding: spacings.space16}})
