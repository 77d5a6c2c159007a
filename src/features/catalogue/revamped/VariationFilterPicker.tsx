/*
 * Shows the chosen variation in a box that opens a sheet with the variations to choose from. The
 * parent owns the choice: it passes `chosen` in and hears of a tap through `onPicked`. Only
 * whether the sheet is open is kept here.
 */
import {useState} from 'react'
import {FlatList, StyleSheet} from 'react-native'

import {ALL_ID} from '@/shared/listing/choices'
import {Pressable} from '@/ui/buttons/Pressable'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {ChoiceRow} from '@/ui/filter/ChoiceRow'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfHeight, radius, spacings} from '@/ui/theme/metrics'

import type {FilterOption} from '../api/types'
import {ALL_VARIATIONS} from './choices'

type Props = {
  /**
   * Comes without the "all" row, which the picker itself puts first.
   */
  variants: FilterOption[]
  /**
   * While nothing is chosen this has the id `ALL_ID`. The box then shows a prompt, and the "all"
   * row is the marked one.
   */
  chosen: FilterOption
  /**
   * Only its name is used, to complete the prompt. The default group gives "Pilih Variasi Semua
   * Group".
   */
  group: FilterOption
  onPicked: (variant: FilterOption) => void
}

export function VariationFilterPicker({variants, chosen, group, onPicked}: Props) {
  const [isOpen, setOpen] = useState(false)

  // Passes on a tap even when that row is already chosen, because `toggleVariant` in
  // `useTabFilters` turns such a tap into a return to "all". The sheet closes either way.
  function pick(variant: FilterOption) {
    onPicked(variant)
    setOpen(false)
  }

  return (
    <>
      <Pressable
        testID="variationPickerTI"
        aria-expanded={isOpen}
        onPress={() => setOpen(true)}
        style={[styles.place, styles.box]}
      >
        <Text wrap numberOfLines={1} type="fs14fw600White">
          {chosen.id === ALL_ID ? `Pilih Variasi ${group.name}` : chosen.name}
        </Text>
        <Icon name="iconArrowDown" size={spacings.space14} />
      </Pressable>
      <ModalView
        visible={isOpen}
        label={SHEET_TITLE}
        onRequestClose={() => setOpen(false)}
        customHeaderText={SheetHeading}
        maxHeight={percentOfHeight(70)}
        animationType="slide"
        separator
      >
        {/* A FlashList would need a given height, but this sheet takes its height from the rows. */}
        <FlatList
          data={[ALL_VARIATIONS, ...variants]}
          initialNumToRender={FIRST_ROWS}
          contentContainerStyle={styles.list}
          renderItem={({item}) => (
            <ChoiceRow
              text={item.name}
              type="fs16fw600White"
              isChosen={item.id === chosen.id}
              onPress={() => pick(item)}
              style={styles.row}
            />
          )}
        />
      </ModalView>
    </>
  )
}

/** Takes the picker's place while the variations load, so that the products below don't jump. */
export const ShimmerVariationPicker = () => <Shimmer style={styles.place} />

/**
 * The "all" row counts too, so up to 14 variations are drawn in the first render.
 */
const FIRST_ROWS = 15
/**
 * Serves as both the sheet's label and its visible heading, so the two stay equal.
 */
const SHEET_TITLE = 'Pilih Variasi'

/**
 * Defined outside the picker, so that the sheet gets the same function on each render.
 */
function SheetHeading() {
  return (
    <Text role="heading" type="fs18fw700DarkGrey">
      {SHEET_TITLE}
    </Text>
  )
}

/**
 * The box and its shimmer share `place`. Height and margins belong there, since a change made only
 * in `box` would let the products move when the variations arrive.
 */
const styles = StyleSheet.create({
  place: {
    minHeight: spacings.space40,
    marginHorizontal: spacings.space16,
    marginBottom: spacings.space8,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    paddingHorizontal: spacings.space12,
    borderWidth: 1,
    borderColor: colors.backgroundImage,
    borderRadius: radius.round8,
  },
  list: {paddingHorizontal: spacings.space6, paddingBottom: spacings.space16},
  row: {minHeight: spacings.space48, borderBottomWidth: 1, borderColor: colors.backgroundImage},
})
