/*
 * Offers the order statuses as radio buttons in a sheet and filters the history by the one
 * pressed. There is no apply button: a press sets the filter and closes the sheet at once. The
 * chosen status is read from the shared cell and not kept here, so the mark follows a filter that
 * was changed or cleared elsewhere.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {useCellValue} from '@/core/state/useCell'
import {ListStatus, type TransactionStatusOption} from '@/shared/order/orderStatuses'
import {Pressable} from '@/ui/buttons/Pressable'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {aSelectedStatusTrasaction, filterByStatus} from '../transactionListState'

type Props = {modalVisible: boolean; setModalVisible: (visible: boolean) => void}

export function StatusFilterModal({modalVisible, setModalVisible}: Props) {
  const translate = useTranslator()
  const selected = useCellValue(aSelectedStatusTrasaction)

  // Takes the whole option, not just its value, because the filter bar shows the selected option's
  // `label` on its chip.
  function choose(option: TransactionStatusOption) {
    filterByStatus(option)
    setModalVisible(false)
  }

  return (
    <ModalView
      ignoresBackdrop
      visible={modalVisible}
      headerText={translate('transaction_history.status_modal_title')}
      headerType="fs20fw700White"
      onRequestClose={() => setModalVisible(false)}
    >
      <ScrollView role="radiogroup">
        {ListStatus(translate).map(option => {
          // Compared by `value`, since `ListStatus` runs again on each render and its options need
          // not be the same objects as the one in the cell.
          const isChosen = option.value === selected.value
          return (
            <Pressable
              key={option.value}
              role="radio"
              aria-checked={isChosen}
              onPress={() => choose(option)}
              style={styles.option}
            >
              <Text wrap type="fs16fw600White">
                {option.label}
              </Text>
              <Icon name={isChosen ? 'iconRadioOn' : 'iconRadioOff'} size={spacings.space20} />
            </Pressable>
          )
        })}
      </ScrollView>
    </ModalView>
  )
}

/**
 * A minimum height instead of a fixed one lets a row grow when its label wraps.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: spacings.space48,
    paddingHorizontal: spacings.space6,
  },
})
