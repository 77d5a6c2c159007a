/*
 * Shows the filters of the order history in a row: a button that clears them, a search field for
 * an order's number, and two chips that open the status and date sheets. The bar holds no filter
 * itself, just which sheet is open. What is typed or chosen goes to cells in
 * `transactionListState`, and the list reads its filter from there, so the two need no props from
 * each other.
 */
import {useState} from 'react'
import {StyleSheet, TextInput} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {useCell, useCellValue} from '@/core/state/useCell'
import {afterPress, noFocusRing} from '@/ui/browserManners'
import {Pressable} from '@/ui/buttons/Pressable'
import {SidewaysRow} from '@/ui/carousel/SidewaysRow'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {
  aFilterDateText,
  aIsFiltered,
  aSelectedStatusTrasaction,
  aTypedOrderId,
  clearFilter,
  filterByOrderId,
} from '../transactionListState'
import {DateRangeFilterModal} from './DateRangeFilterModal'
import {StatusFilterModal} from './StatusFilterModal'

export function TransactionFilterBar() {
  const translate = useTranslator()
  // Decides whether the clear button is there at all; without a filter the chips move into its
  // place.
  const isFiltered = useCellValue(aIsFiltered)
  const status = useCellValue(aSelectedStatusTrasaction)
  const dateText = useCellValue(aFilterDateText)
  // The typed text lives in a cell, not in local state, because `filterByOrderId` is called
  // without it. Typing alone applies nothing: the search key or leaving the field does. One search
  // can trigger both, so `filterByOrderId` has to bear being called twice with the same text.
  const [typed, setTyped] = useCell(aTypedOrderId)
  // Each sheet has its own flag and gets the setter itself, so it can close without help from the
  // bar.
  const [isStatusOpen, setStatusOpen] = useState(false)
  const [isDateOpen, setDateOpen] = useState(false)

  // An empty `dateText` falls back to the chip's general label. The status chip needs no such
  // fallback, as it shows the label of whichever option is selected. The sheets stand outside the
  // scrolling row and take no part in its layout.
  return (
    <View row style={styles.bar}>
      {isFiltered && (
        <Pressable aria-label="Hapus filter" onPress={clearFilter} style={styles.chip}>
          <Icon name="iconCross" size={spacings.space12} />
        </Pressable>
      )}
      <SidewaysRow
        keyboardShouldPersistTaps="handled"
        style={styles.strip}
        contentContainerStyle={styles.chips}
      >
        <View style={styles.chip}>
          <Icon name="iconSearch" size={spacings.space14} />
          <TextInput
            aria-label={translate('label.order_id')}
            placeholder={translate('label.order_id')}
            placeholderTextColor={colors.darkGrey}
            autoCorrect={false}
            returnKeyType="search"
            value={typed}
            onChangeText={setTyped}
            onSubmitEditing={filterByOrderId}
            onBlur={() => afterPress(filterByOrderId)}
            style={styles.input}
          />
        </View>
        <SheetChip text={status.label} onPress={() => setStatusOpen(true)} />
        <SheetChip
          text={dateText || translate('transaction_history.date_filter')}
          onPress={() => setDateOpen(true)}
        />
      </SidewaysRow>
      <StatusFilterModal modalVisible={isStatusOpen} setModalVisible={setStatusOpen} />
      <DateRangeFilterModal modalVisible={isDateOpen} setModalVisible={setDateOpen} />
    </View>
  )
}

/**
 * Opens a sheet and shows the filter's current value as its text.
 */
function SheetChip({text, onPress}: {text: string; onPress: () => void}) {
  return (
    <Pressable onPress={onPress} style={styles.chip}>
      <Text type="fs14fw600White">{text}</Text>
      <Icon name="iconDown" size={spacings.space12} />
    </Pressable>
  )
}

/**
 * `strip` takes the width that the clear button leaves. The right padding sits on the scrolled
 * content, so the chips run to the screen's edge and a gap appears after the last one. In `input`,
 * the stretch makes the whole height of the chip tappable, and the font's styles come first so
 * that the keys below them win.
 */
const styles = StyleSheet.create({
  bar: {gap: spacings.space8, paddingLeft: spacings.space20, paddingVertical: spacings.space8},
  strip: {flex: 1},
  chips: {gap: spacings.space8, paddingRight: spacings.space20},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space6,
    height: spacings.space36,
    paddingHorizontal: spacings.space10,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
  input: {
    ...fontType.fs14fw600White,
    ...noFocusRing,
    alignSelf: 'stretch',
    width: spacings.space66,
    padding: 0,
  },
})
