/*
 * Lets the member choose a start and an end date for the order history. Chosen dates stay in the
 * form's own state until the button is pressed; `apply` then checks them, hands them to
 * `filterByDates` and closes the sheet. Closing it any other way leaves the filter as it was.
 */
import {useState} from 'react'

import {useTranslator} from '@/core/i18n/translator'
import {showSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {RangeDateField} from '@/ui/date/RangeDateField'
import {ModalView} from '@/ui/modal/ModalView'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aFilterByDate, filterByDates} from '../transactionListState'

type Props = {modalVisible: boolean; setModalVisible: (visible: boolean) => void}

export function DateRangeFilterModal({modalVisible, setModalVisible}: Props) {
  const translate = useTranslator()

  return (
    <ModalView
      ignoresBackdrop
      visible={modalVisible}
      headerText={translate('label.select_date')}
      headerType="fs20fw700White"
      onRequestClose={() => setModalVisible(false)}
    >
      <DateRangeForm onApplied={() => setModalVisible(false)} />
    </ModalView>
  )
}

/** Mounted anew each time the sheet opens, so it forgets dates that were chosen but not applied. */
function DateRangeForm({onApplied}: {onApplied: () => void}) {
  const translate = useTranslator()
  const applied = useCellValue(aFilterByDate)
  // The applied dates are just the starting values: a later change of the cell does not reach an
  // open form.
  const [from, setFrom] = useState(applied?.from ?? null)
  const [end, setEnd] = useState(applied?.end ?? null)

  function apply() {
    if (!from || !end) return showSnackbar(translate('validation.date_apply_validation'))
    // The end field's `minimumDate` is not enough, because the start can be moved afterwards: with
    // 10 to 12 March chosen, changing the start to 15 March leaves the end before it. Equal dates
    // pass, which gives a range of one day.
    if (from > end) return showSnackbar(translate('validation.date_order_validation'))
    filterByDates(from, end)
    onApplied()
  }

  // Without a start date the end field gets a `refusal` text, so the start comes first.
  return (
    <View size="normal" gap={spacings.space20} paddingHorizontal={spacings.space6}>
      <View row gap={spacings.space12}>
        <RangeDateField
          label={translate('label.start_from')}
          date={from}
          chooseCallback={setFrom}
        />
        <RangeDateField
          label={translate('label.until')}
          date={end}
          minimumDate={from ?? undefined}
          refusal={from ? undefined : translate('transaction_history.date_modal_end_validation')}
          chooseCallback={setEnd}
        />
      </View>
      <Button preset="button48primaryBorder" text={translate('button.apply')} onPress={apply} />
    </View>
  )
}
