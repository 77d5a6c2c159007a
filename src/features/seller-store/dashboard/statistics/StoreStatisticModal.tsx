/*
 * Opens the statistics sheet from a link and gives it a title that changes with its content.
 * Whether the sheet is visible is local state. Whether it shows the months or the figures is the
 * shared cell `aShowSelectDateModalStatistic`, through which the title and `StatisticSheetBody`
 * stay in step without passing props.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {resetCell} from '@/core/state/cells'
import {useCell} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {MenuLink} from '@/ui/menu/MenuLink'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {aShowSelectDateModalStatistic} from '../storeDashboardState'
import {StatisticSheetBody} from './StatisticSheetBody'

const TITLE = 'Laporan dan Statistik'

/** The link "Laporan Statistik", and the sheet that it opens. */
export function StoreStatisticModal() {
  const [isOpen, setOpen] = useState(false)

  // The cell outlives the sheet. Without the reset, a sheet closed on the list of months would
  // open on that list again, not on the figures.
  function open() {
    resetCell(aShowSelectDateModalStatistic)
    setOpen(true)
  }

  return (
    <>
      <MenuLink text="Laporan Statistik" onPress={open} />
      <ModalView
        separator
        visible={isOpen}
        label={TITLE}
        customHeaderText={StatisticSheetTitle}
        onRequestClose={() => setOpen(false)}
      >
        <StatisticSheetBody />
      </ModalView>
    </>
  )
}

/**
 * Passed to `ModalView` as a component, so it can use hooks of its own. Going back only clears the
 * cell. The selected month is state of `StatisticSheetBody` and stays as it was, so the same
 * figures return without a new choice.
 */
function StatisticSheetTitle() {
  const [isChoosingMonth, setChoosingMonth] = useCell(aShowSelectDateModalStatistic)

  return isChoosingMonth ? (
    <Pressable onPress={() => setChoosingMonth(false)} style={styles.wayBack}>
      <Icon name="iconBack" size={spacings.space18} />
      <Text type="fs16fw700White">Pilih Tanggal</Text>
    </Pressable>
  ) : (
    <Text role="heading" type="fs16fw700White">
      {TITLE}
    </Text>
  )
}

const styles = StyleSheet.create({
  wayBack: {flexDirection: 'row', alignItems: 'center', gap: spacings.space10},
})
