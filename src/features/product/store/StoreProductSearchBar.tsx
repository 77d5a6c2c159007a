/*
 * Draws the search field for a store's products and, beside it, the button that opens the filter
 * sheet. The field and the sheet report through the same `onChange`, while the applied filters
 * stay with the caller, so the only state kept here is whether the sheet is shown.
 */
import {useState} from 'react'
import {Keyboard, StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {TextInput} from '@/ui/input/TextInput'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {StoreFilters} from './filters'
import {StoreFilterSheet} from './StoreFilterSheet'
import type {StorePage} from './storeProfileState'

type Props = {
  page: StorePage
  filters: StoreFilters
  /**
   * Takes just the fields that change: a search sends `{search: 'kopi'}` and leaves the sort,
   * category and brand to the caller's merge.
   */
  onChange: (change: Partial<StoreFilters>) => void
}

/** The search runs when the field is left, not while the shopper types. */
export function StoreProductSearchBar({page, filters, onChange}: Props) {
  // The sheet is mounted only while this is true, so each opening starts afresh from the `filters`
  // of that moment.
  const [isSheetShown, setSheetShown] = useState(false)

  function openSheet() {
    // Also takes the focus from the field, so the search counts as left before the sheet covers
    // it.
    Keyboard.dismiss()
    setSheetShown(true)
  }

  return (
    <View row style={styles.bar}>
      <TextInput
        transparent
        borderActive
        placeholder="Cari produk di toko ini"
        placeholderTextColor={colors.darkGrey}
        returnKeyType="search"
        onKeyUp={search => onChange({search})}
        style={styles.field}
      />
      <Pressable aria-label="Filter" onPress={openSheet} style={styles.button}>
        <Icon name="iconFilter" size={spacings.space20} />
      </Pressable>
      {isSheetShown && (
        <StoreFilterSheet
          page={page}
          applied={filters}
          onApply={onChange}
          onClose={() => setSheetShown(false)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    gap: spacings.space8,
    paddingHorizontal: spacings.space16,
    paddingTop: spacings.space12,
    paddingBottom: spacings.space8,
  },
  field: {flex: 1},
  button: {
    width: spacings.space48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundImage,
  },
})
