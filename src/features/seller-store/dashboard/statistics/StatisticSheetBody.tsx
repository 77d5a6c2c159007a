/*
 * Fills the statistics sheet with one of three views: a spinner just after opening, the list of
 * months, or the report of the selected month. The selected month lives here, but the switch
 * between list and report is the cell `aShowSelectDateModalStatistic`, which the sheet's title
 * reads and writes too. Choosing a month changes the source given to `useFetched`, and that brings
 * in the new figures.
 */
import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {generateDataMothReport, type ReportMonth} from '@/core/format/dates'
import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import {useFetched} from '@/core/query/useFetched'
import {useCell} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {monthFilterOf} from '../rules'
import {aShowSelectDateModalStatistic, storeFiguresSource} from '../storeDashboardState'
import {MonthFigures} from './MonthFigures'

/**
 * In milliseconds, how long the spinner stands in for the content after mounting.
 */
const OPENING_MS = 500

/** The figures of one month, or the list of months to choose from. */
export function StatisticSheetBody() {
  // The function itself is passed, so React calls it only for the first render. The month objects
  // must stay the same ones, because the code below compares them with `===`. A new list on each
  // render would lose the highlight and make the current month look like another one.
  const [months] = useState(generateDataMothReport)
  // Starts on the first month of the list. If the list were empty, `month` would be undefined and
  // no source would be passed to `useFetched`.
  const [month, setMonth] = useState(months[0])
  const [isChoosingMonth, setChoosingMonth] = useCell(aShowSelectDateModalStatistic)
  const figures = useFetched(month && storeFiguresSource(monthFilterOf(month)))
  const hasOpened = useHasElapsed(OPENING_MS)

  // Choosing another month changes the key of the read, as in "2024-03" to "2024-02". Choosing the
  // current month again leaves the key as it was, so setting the state would do nothing, and the
  // figures are reloaded explicitly instead. Either way the list closes first.
  function choose(chosen: ReportMonth) {
    setChoosingMonth(false)
    if (chosen === month) figures.reload()
    else setMonth(chosen)
  }

  // This return has to stay below the hooks, which must run in the same order on each render. It
  // also means that the figures are already being requested while the spinner shows.
  if (!hasOpened) {
    return (
      <View size="normal" height={spacings.space160}>
        <Spinner />
      </View>
    )
  }

  // The list needs no figures, so a month can be chosen even while a read is running or after one
  // has failed.
  if (isChoosingMonth) {
    return (
      <ScrollView>
        {months.map(one => (
          <Pressable key={one.title} onPress={() => choose(one)} style={styles.month}>
            <Text type={one === month ? 'fs16fw700Primary' : 'fs16fw500White'}>{one.title}</Text>
          </Pressable>
        ))}
      </ScrollView>
    )
  }

  // A failed read replaces only the figures. The month field stays above them, so the seller can
  // retry or go to another month.
  return (
    <View style={styles.report}>
      <Pressable onPress={() => setChoosingMonth(true)} style={styles.field}>
        <Text wrap type="fs16fw700White">
          {month?.title}
        </Text>
        <Icon name="iconChevronDown" size={spacings.space20} color={colors.white} />
      </Pressable>
      {figures.status === 'failed' ? (
        <LoadFailure onRetry={figures.reload} />
      ) : (
        <MonthFigures figures={figures.data} isLoading={figures.status === 'loading'} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  report: {gap: spacings.space16, paddingHorizontal: spacings.space6, paddingTop: spacings.space16},
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: spacings.space48,
    paddingHorizontal: spacings.space14,
    borderWidth: spacings.space1,
    borderRadius: radius.round10,
    borderColor: colors.textField,
  },
  month: {
    paddingHorizontal: spacings.space6,
    paddingVertical: spacings.space12,
    borderBottomWidth: spacings.space1,
    borderBottomColor: colors.backgroundImage,
  },
})
