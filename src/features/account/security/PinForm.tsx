import {useRef} from 'react'

import {aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {useCellValue} from '@/core/state/useCell'
import {aChangePinField} from '@/shared/pin/pinSetupState'
import {FormColumn} from '@/ui/form/FormColumn'
import {FormField, type FormFieldProps} from '@/ui/form/FormField'
import {useFormCell} from '@/ui/form/useFormCell'
import {CODE_LENGTH} from '@/ui/input/CodeCells'
import type {TextInputHandle} from '@/ui/input/TextInput'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {ForgotPin} from './ForgotPin'

export function PinForm({onSubmit}: {onSubmit: () => void}) {
  const isChange = hasPin(useCellValue(aProfileData))
  const [form, change] = useFormCell(aChangePinField)
  const newField = useRef<TextInputHandle>(null)
  const repetitionField = useRef<TextInputHandle>(null)

  return (
    <FormColumn>
      <Text type="fs16fw500White" marginTop={spacings.space8}>
        {isChange
          ? 'Perbarui PIN untuk meningkatkan keamanan transaksi'
          : 'Buat PIN untuk meningkatkan kemanan transaksi'}
      </Text>
      {isChange && (
        <PinField
          label="PIN Saat ini (6 Digit)"
          placeholder="Tulis PIN saat ini"
          value={form.oldPin}
          onChangeText={oldPin => change({oldPin})}
          next={newField}
        />
      )}
      <PinField
        ref={newField}
        label="PIN Baru (6 Digit)"
        placeholder="Tulis PIN Baru"
        value={form.pin}
        onChangeText={pin => change({pin})}
        next={repetitionField}
      />
      <PinField
        ref={repetitionField}
        placeholder="Tulis Ulang PIN baru"
        value={form.repin}
        onChangeText={repin => change({repin})}
        onSubmit={onSubmit}
      />
      {isChange && <ForgotPin />}
    </FormColumn>
  )
}

/** Autofill is off: a password manager would take the PIN for the account's new password. */
function PinField({onChangeText, ...props}: FormFieldProps) {
  return (
    <FormField
      secureTextEntry
      keyboardType="number-pad"
      autoComplete="off"
      importantForAutofill="no"
      onChangeText={text => onChangeText?.(text.slice(0, CODE_LENGTH))}
      {...props}
    />
  )
}
