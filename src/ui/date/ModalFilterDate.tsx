/*
 * Holds a draft of two dates while the member fills in the sheet, and passes them on only through
 * "Terapkan" or "Reset". Each `FilterDateField` writes its day into the state here and has its own
 * flag for an open picker. Closing the sheet sends nothing and leaves the draft in place for as
 * long as the parent keeps this component mounted.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {toDate, type Day} from '@/core/format/dates'
import {showSnackbar} from '@/core/snackbar'

import {Button} from '../buttons/Button'
import {ModalView} from '../modal/ModalView'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {FilterDateField} from './FilterDateField'

type Props = {
  modalVisible: boolean
  setModalVisible: (visible: boolean) => void
  /** The two dates that are chosen at first. Later changes of these props are ignored. */
  dateStart?: Day | null
  dateEnd?: Day | null
  /** Two dates as "DD-MM-YYYY", or two nulls after "Reset". */
  onApply: (start: string | null, end: string | null) => void
}

/** The sheet that narrows a list to a range of days. */
export function ModalFilterDate({
  modalVisible,
  setModalVisible,
  dateStart,
  dateEnd,
  onApply,
}: Props) {
  // `useState` reads the prop at the first render only. An absent date becomes null, the one empty
  // value that the fields and `apply` work with.
  const [start, setStart] = useState(dateStart ?? null)
  const [end, setEnd] = useState(dateEnd ?? null)
  const [isPickingStart, setPickingStart] = useState(false)
  const [isPickingEnd, setPickingEnd] = useState(false)

  // Besides emptying the fields, this reports two nulls, so the parent can drop its filter without
  // a press on "Terapkan".
  function reset() {
    setModalVisible(false)
    setStart(null)
    setEnd(null)
    onApply(null, null)
  }

  function apply() {
    // This check comes before the closing, so the sheet stays open with the date that was already
    // chosen.
    if (!start || !end) return showSnackbar('Silakan lengkapi kedua tanggal')
    setModalVisible(false)
    onApply(toDate(start), toDate(end))
  }

  return (
    <ModalView
      visible={modalVisible}
      label="Filter tanggal"
      onRequestClose={() => setModalVisible(false)}
    >
      <View gap={spacings.space16} paddingHorizontal={spacings.space6}>
        <FilterDateField
          label="Tanggal Mulai"
          dateStart={start}
          visible={isPickingStart}
          setVisible={setPickingStart}
          chooseCallback={setStart}
        />
        <FilterDateField
          label="Tanggal Selesai"
          dateStart={end}
          visible={isPickingEnd}
          setVisible={setPickingEnd}
          chooseCallback={setEnd}
        />
        <View row justifyContent="space-between" marginTop={spacings.space8}>
          <Button
            preset="button48darkGreyBorder"
            text="Reset"
            onPress={reset}
            style={styles.reset}
          />
          <Button preset="button48activeBig" text="Terapkan" onPress={apply} style={styles.apply} />
        </View>
      </View>
    </ModalView>
  )
}

/**
 * Together the buttons take 95% of the row, and `space-between` leaves the rest as the gap.
 */
const styles = StyleSheet.create({reset: {width: '25%'}, apply: {width: '70%'}})
