/*
 * Draws the row of tabs and reports a press through `onSelect`; the caller holds the selection.
 * `TABS` sets the order and the labels and, through `as const`, the `Tab` type, so a new entry
 * there also makes the compiler demand it in records keyed by `Tab`.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {RedBadge} from '../sections/RedBadge'

/**
 * The space after "Ulasan" keeps the label off the badge that follows it, which reads "4/5" for a
 * rating of 4.
 */
const TABS = [
  {tab: 'description', label: 'Deskripsi'},
  {tab: 'reviews', label: 'Ulasan '},
  {tab: 'trading', label: 'Cara Trading'},
] as const

export type Tab = (typeof TABS)[number]['tab']

type Props = {selected: Tab; rating: number; onSelect: (tab: Tab) => void}

export function TabBar({selected, rating, onSelect}: Props) {
  return (
    <View row role="tablist">
      {TABS.map(({tab, label}) => (
        <PressArea
          key={tab}
          role="tab"
          aria-selected={tab === selected}
          onPress={() => onSelect(tab)}
          style={[styles.cell, tab === selected && styles.selected]}
        >
          <Text type={tab === selected ? 'fs16fw700White' : 'fs16fw400White'}>{label}</Text>
          {tab === 'reviews' && <RedBadge text={`${rating}/5`} />}
        </PressArea>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: spacings.space44,
    borderWidth: 1,
    borderColor: colors.backgroundImage,
  },
  selected: {borderColor: colors.backgroundProduct, backgroundColor: colors.backgroundProduct},
})
