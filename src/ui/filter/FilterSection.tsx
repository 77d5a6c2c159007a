/*
 * Draws a section's title above its wrapping chips, and "Lihat Semua" beside the title if there is
 * a longer list to open. Opening that list is left to the parent, through `onMore`.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {Text} from '../Text'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {FilterOptionChip} from './chips'
import type {FilterSectionData} from './types'

type Props = {item: FilterSectionData; onMore?: () => void}

export function FilterSection({item: {title, options, moreOptions}, onMore}: Props) {
  // `options` alone decides whether the section appears: one with `moreOptions` but no `options`
  // is not drawn, and neither is its "Lihat Semua".
  if (!options?.length) return null

  return (
    <View>
      <View row alignItems="center">
        <Text wrap role="heading" type="fs14fw500DarkGrey" style={styles.titleLine}>
          {title}
        </Text>
        {moreOptions?.length ? (
          <Pressable aria-label={`Lihat Semua ${title}`} onPress={onMore} style={styles.titleLine}>
            <Text type="fs14fw500DarkGrey">Lihat Semua</Text>
          </Pressable>
        ) : null}
      </View>
      <View row wrap gap={spacings.space8}>
        {options.map((option, index) => (
          <FilterOptionChip key={`${option.text}-${index}`} option={option} />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  titleLine: {paddingTop: spacings.space16, paddingBottom: spacings.space10},
})
