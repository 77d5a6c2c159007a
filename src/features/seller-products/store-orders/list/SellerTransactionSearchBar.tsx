/*
 * Draws the search field and the filter button, and opens the date sheet. The text and the dates
 * belong to the parent, which gets each change through a callback; only the sheet's visibility is
 * kept here.
 */
import {useState} from 'react'
import {Keyboard, StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {ModalFilterDate} from '@/ui/date/ModalFilterDate'
import {TextInput} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  text: string
  /**
   * Gives the filter button its other colour. The parent derives it from the start date alone, so
   * a reset, which leaves today as the end date, does not count as filtered.
   */
  hasDates: boolean
  onChangeText: (text: string) => void
  /** The field was submitted, or left after typing. */
  onSearch: () => void
  /**
   * The list reads a null start as no lower limit and a null end as today.
   */
  onDates: (start: string | null, end: string | null) => void
}

export function SellerTransactionSearchBar({
  text,
  hasDates,
  onChangeText,
  onSearch,
  onDates,
}: Props) {
  const [isSheetOpen, setSheetOpen] = useState(false)

  // The keyboard is dismissed first, so that it does not stay up while the date sheet opens.
  function openSheet() {
    Keyboard.dismiss()
    setSheetOpen(true)
  }

  return (
    <View row style={styles.bar}>
      <TextInput
        removeBorder
        backgroundColor={colors.backgroundProduct}
        iconLeft={images.iconSearchGray}
        placeholder="Cari Berdasarkan ID Pesanan"
        placeholderTextColor={colors.darkGrey}
        returnKeyType="search"
        value={text}
        onChangeText={onChangeText}
        onSubmitEditing={onSearch}
        onKeyUp={onSearch}
        style={styles.field}
        inputStyle={styles.input}
      />
      <Pressable onPress={openSheet} style={[styles.button, hasDates && styles.inUse]}>
        <Icon name="iconFilter" size={spacings.space16} />
        <Text type="fs14fw600White">Filter</Text>
      </Pressable>
      <ModalFilterDate
        modalVisible={isSheetOpen}
        setModalVisible={setSheetOpen}
        onApply={onDates}
      />
    </View>
  )
}

/**
 * `inUse` follows `button` in the style array, so its background wins.
 */
const styles = StyleSheet.create({
  bar: {
    gap: spacings.space8,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
  },
  field: {flex: 1, paddingLeft: spacings.space4},
  input: {paddingLeft: 0},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space6,
    paddingHorizontal: spacings.space12,
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundImage,
  },
  inUse: {backgroundColor: colors.primaryPurple},
})
