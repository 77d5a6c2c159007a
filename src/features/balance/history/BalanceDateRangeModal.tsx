/*
 * Lets the member choose the first and last day of a history in a sheet. Choices gather in the
 * form's `pending` state and reach the caller together when the button is pressed, so a
 * half-changed range never filters the list. Closing the sheet drops them.
 */
import {useState} from 'react'

import type {Day} from '@/core/format/dates'
import {FixedLocale} from '@/core/i18n/translator'
import {showSnackbar} from '@/core/snackbar'
import {Button} from '@/ui/buttons/Button'
import {RangeDateField} from '@/ui/date/RangeDateField'
import {ModalView} from '@/ui/modal/ModalView'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {BalanceRange} from './range'

type FormProps = {range: BalanceRange; onApply: (range: BalanceRange) => void; onClose: () => void}

export function BalanceDateRangeModal({visible, ...form}: FormProps & {visible: boolean}) {
  return (
    <ModalView
      ignoresBackdrop
      visible={visible}
      headerText="Pilih Tanggal"
      headerType="fs20fw700White"
      onRequestClose={form.onClose}
    >
      <FixedLocale value="id">
        <RangeForm {...form} />
      </FixedLocale>
    </ModalView>
  )
}

/** Begins with the applied dates each time it opens. */
function RangeForm({range, onApply, onClose}: FormProps) {
  // `useState` reads `range` at mount alone, so a fresh start depends on the form being mounted
  // anew for each opening.
  const [pending, setPending] = useState(range)

  const fieldOf = (end: keyof BalanceRange) => ({
    day: pending[end],
    appliedDay: range[end],
    // Copies the other end as it stands, so changing one day keeps a pending choice for the other.
    onChange: (day: Day) => setPending({...pending, [end]: day}),
  })

  function apply() {
    // A range of a single day passes. A reversed one returns before `onClose`, so the sheet stays
    // open with the choices in it.
    if (pending.startdate > pending.enddate) return showSnackbar('Rentang waktu tidak valid')
    onClose()
    onApply(pending)
  }

  return (
    <View size="normal" gap={spacings.space20} paddingHorizontal={spacings.space6}>
      <View row gap={spacings.space12}>
        <BalanceDateField label="Mulai Dari" {...fieldOf('startdate')} />
        <BalanceDateField label="Sampai" {...fieldOf('enddate')} />
      </View>
      <Button preset="button48primaryBorder" text="Terapkan" onPress={apply} />
    </View>
  )
}

type FieldProps = {label: string; day: Day; appliedDay: Day; onChange: (day: Day) => void}

/** Closing the date picker without a choice also undoes an earlier choice that was not applied. */
function BalanceDateField({label, day, appliedDay, onChange}: FieldProps) {
  // With 1 March applied and 5 March pending, opening the picker and dismissing it brings back 1
  // March.
  return (
    <RangeDateField
      label={label}
      labelType="fs14fw500Primary"
      date={day}
      chooseCallback={onChange}
      onDismiss={() => onChange(appliedDay)}
    />
  )
}
