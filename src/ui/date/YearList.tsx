/*
 * Lists the years between two limits in a scrolling grid, marks the one in `shown` and reports a
 * pressed year to the parent.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {PressArea} from '../buttons/PressArea'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'

type Props = {
  first: number
  last: number
  shown: number
  height: number
  onPick: (year: number) => void
}

/** The years to jump to, the latest first. */
export function YearList({first, last, shown, height, onPick}: Props) {
  // Both ends are included: from 1912 to 2012 makes 101 years, starting with 2012. If `last` lies
  // before `first`, the list is empty.
  const years = Array.from({length: last - first + 1}, (_, back) => last - back)

  // Android needs `nestedScrollEnabled` for this list to scroll inside another scroll view.
  return (
    <ScrollView nestedScrollEnabled style={{height}} contentContainerStyle={styles.years}>
      {years.map(year => (
        <PressArea
          key={year}
          role="radio"
          aria-checked={year === shown}
          onPress={() => onPick(year)}
          style={[styles.year, year === shown && styles.shown]}
        >
          <Text type={year === shown ? 'fs18fw700White' : 'fs18fw600DarkGrey'}>{year}</Text>
        </PressArea>
      ))}
    </ScrollView>
  )
}

/**
 * Five years fit in a row.
 */
const styles = StyleSheet.create({
  years: {flexDirection: 'row', flexWrap: 'wrap'},
  year: {
    width: '20%',
    height: spacings.space44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round10,
  },
  shown: {backgroundColor: colors.primaryPurple},
})
