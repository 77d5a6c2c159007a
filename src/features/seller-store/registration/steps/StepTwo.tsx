/*
 * Takes the bank, the account name and the number, and has the server verify them before step
 * three opens. The bank is chosen on its own screen, which writes to the same `aStoreRegistration`
 * cell that the form here reads. `goOn` either names the missing fields or starts the
 * verification, whose answer comes back to `tell`. The way on depends on the notice: step three
 * opens when it closes.
 */
import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {FormField} from '@/ui/form/FormField'
import {useForm} from '@/ui/form/useForm'
import {TextInput} from '@/ui/input/TextInput'
import {spacings} from '@/ui/theme/metrics'

import {RegisterStoreModal} from '../frame/RegisterStoreModal'
import {RequiredFieldLabel} from '../frame/RequiredFieldLabel'
import {StepButton} from '../frame/StepButton'
import {StepPage} from '../frame/StepPage'
import {BRIEFLY_MS, useNotice} from '../frame/useNotice'
import {aStoreRegistration, DoPostBankAccountInfo} from '../storeRegistrationState'

/**
 * Longer than `BRIEFLY_MS`, since this notice carries the server's answer.
 */
const VERDICT_MS = 1500

/** The step for the bank account to which the store's income will be paid out. */
export function StepTwo() {
  const form = useForm(aStoreRegistration, {isOneOfSteps: true})
  const verifying = DoPostBankAccountInfo()
  const notice = useNotice()
  const {bank, accountName, accountNumber} = form.values
  // Also picks the dialog's image: the notice about missing fields has none of its own.
  const isFilled = Boolean(bank && accountName && accountNumber)

  function goOn() {
    // The result is not awaited here. It arrives through `tell`.
    if (isFilled) return void verifying.execute(tell)
    notice.show({message: 'Field yang diberi tanda * wajib diisi', closesAfterMs: BRIEFLY_MS})
  }

  // An agreed answer without a message, or with an empty one, gets the default text. Closing the
  // notice, by a press or after 1.5 seconds, then opens step three. After a refusal closing it
  // leads nowhere, so the member stays with the fields.
  function tell(answer: Answer) {
    notice.show({
      message: agreed(answer) ? answer.message || 'Verifikasi berhasil!' : failureMessage(answer),
      closesAfterMs: VERDICT_MS,
      onClosed: agreed(answer) ? () => openRoute('StepThree') : undefined,
    })
  }

  const buttons = (
    <>
      <StepButton prev disabled={verifying.loading} onPress={() => openRoute('StepOne')} />
      <StepButton loading={verifying.loading} onPress={goOn} />
    </>
  )

  return (
    <StepPage step="2" buttons={buttons} isSending={verifying.loading}>
      <Pressable onPress={() => pushRoute('Bank')} style={{gap: spacings.space12}}>
        <RequiredFieldLabel text="Akun Pencairan" rightIcon={!bank} />
        {bank && <TextInput readOnly borderActive aria-label="Bank" value={bank.name} />}
      </Pressable>
      <RequiredFieldLabel text="Nama Akun" />
      <FormField
        {...form.field('accountName', {next: 'accountNumber'})}
        placeholder="Input bank account name"
      />
      <RequiredFieldLabel text="Nomor Akun" />
      <FormField
        {...form.field('accountNumber')}
        placeholder="Input bank account number"
        keyboardType="number-pad"
      />
      <RegisterStoreModal {...notice.modalProps} image={isFilled ? 'iconEmailStore' : undefined} />
    </StepPage>
  )
}
