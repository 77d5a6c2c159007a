/*
 * Draws the PIN fields over a form that the caller owns, in two variants: a member with a PIN also
 * gets the field for the current one and the link to reset it. The caller shows this only once a
 * profile is there, and the form's values stay outside, so leaving the tab doesn't lose them.
 */
import {aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {useCellValue} from '@/core/state/useCell'
import type {defaultPinFieldValue} from '@/shared/pin/pinSetupState'
import {FormColumn} from '@/ui/form/FormColumn'
import {PinField} from '@/ui/form/FormField'
import type {Form} from '@/ui/form/useForm'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {ForgotPin} from './ForgotPin'

type Props = {form: Form<typeof defaultPinFieldValue>; isSaving: boolean; onSubmit: () => void}

export function PinForm({form, isSaving, onSubmit}: Props) {
  // Read from the cell, so the extra field and the link appear or go as soon as the profile
  // changes.
  const isChange = hasPin(useCellValue(aProfileData))

  // Errors usually appear when a field loses the focus, but this last field may never lose it.
  function repeat(repin: string) {
    form.change({repin})
    const {pin} = form.values
    // For the PIN '123456', '12' stays quiet as a correct beginning, '13' shows the problems at
    // once, and '123456' checks again.
    if (repin === pin || !pin.startsWith(repin)) form.showProblems()
  }

  return (
    <FormColumn isSaving={isSaving}>
      <Text type="fs16fw500White" marginTop={spacings.space8}>
        {isChange
          ? 'Perbarui PIN untuk meningkatkan keamanan transaksi'
          : 'Buat PIN untuk meningkatkan kemanan transaksi'}
      </Text>
      {isChange && (
        <PinField
          {...form.field('oldPin', {next: 'pin'})}
          label="PIN Saat ini (6 Digit)"
          placeholder="Tulis PIN saat ini"
        />
      )}
      <PinField
        {...form.field('pin', {next: 'repin'})}
        label="PIN Baru (6 Digit)"
        placeholder="Tulis PIN Baru"
      />
      <PinField
        {...form.field('repin')}
        placeholder="Tulis Ulang PIN baru"
        onChangeText={repeat}
        onSubmit={onSubmit}
      />
      {isChange && <ForgotPin />}
    </FormColumn>
  )
}
