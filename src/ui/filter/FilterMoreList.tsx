/*
 * Lists the options of one section as radio rows under a title that leads back. Choosing a row,
 * pressing the title and pressing the empty space below the rows all end in the same `onPress`,
 * which is how the parent learns to show the sections again.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {PressArea} from '../buttons/PressArea'
import {Pressable} from '../buttons/Pressable'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import {ChoiceRow} from './ChoiceRow'
import type {FilterOption} from './types'

type Props = {
  title: string
  /**
   * Two options may share a text: the position is part of the key, so "Naga" at 0 and at 3 become
   * "Naga-0" and "Naga-3".
   */
  moreList: FilterOption[]
  /** The parent draws the title. */
  customShowMore?: boolean
  /** Called to return to the sections. */
  onPress: () => void
}

/** All options of one section of a filter sheet. A choice leads back to the sections. */
export function FilterMoreList({title, moreList, customShowMore, onPress}: Props) {
  return (
    <>
      {!customShowMore && (
        <Pressable onPress={onPress} style={styles.title}>
          <Icon name="iconArrowWhite" size={spacings.space12} />
          <Text type="fs16fw600DarkGrey">{`Pilih ${title}`}</Text>
        </Pressable>
      )}
      <ScrollView contentContainerStyle={styles.list}>
        {moreList.map((item, index) => (
          <FilterMoreItem key={`${item.text}-${index}`} item={item} onPress={onPress} />
        ))}
        <PressArea isQuiet aria-hidden tabIndex={-1} onPress={onPress} style={styles.rest} />
      </ScrollView>
    </>
  )
}

export function FilterMoreItem({item, onPress}: {item: FilterOption; onPress: () => void}) {
  // The option's own handler takes the choice first, then the list's handler leaves this view.
  function choose() {
    item.onPress()
    onPress()
  }

  return (
    <ChoiceRow
      text={item.text}
      type="fs14fw500White"
      isChosen={Boolean(item.selected)}
      onPress={choose}
      style={styles.item}
    />
  )
}

/**
 * `rest` grows into the height that the options leave free in `list`, so a press there goes back
 * without choosing. Under a long list it keeps only its minimum height.
 */
const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    paddingHorizontal: spacings.space6,
    paddingVertical: spacings.space14,
  },
  // Keeps the sheet from shrinking when a section with few options opens.
  list: {minHeight: spacings.space400, paddingHorizontal: spacings.space6},
  item: {minHeight: spacings.space48, borderBottomWidth: 1, borderColor: colors.backgroundImage},
  rest: {flexGrow: 1, minHeight: spacings.space16},
})
