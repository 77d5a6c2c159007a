import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {dateNow, toDate} from '@/core/format/dates'
import {useFetched} from '@/core/query/useFetched'
import {Pressable} from '@/ui/buttons/Pressable'
import {ModalFilterDate} from '@/ui/date/ModalFilterDate'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {ListView, wholeList} from '@/ui/list/ListView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfWidth, radius, spacings} from '@/ui/theme/metrics'

import type {DayRange, SellerWithdrawalRow} from '../api'
import {withdrawalListSource} from '../withdrawalState'
import {WithdrawalHistoryItem} from './WithdrawalHistoryItem'

const NO_ROWS = 'Belum ada transaksi'

/** The store's withdrawals, of all time or of a range of days. */
export function WithdrawalHistory() {
  const [range, setRange] = useState<DayRange>({})
  const [isFilterOpen, setFilterOpen] = useState(false)
  const list = wholeList(useFetched(withdrawalListSource(range)))

  /** Another range loads by itself. */
  function show(next: DayRange) {
    if (next.start === range.start && next.end === range.end) void list.reload()
    else setRange(next)
  }

  const narrow = (start: string | null, end: string | null) =>
    show({start: start ?? undefined, end: end ?? toDate(dateNow())})

  return (
    <>
      <Pressable
        onPress={() => setFilterOpen(true)}
        style={[styles.filter, Boolean(range.start) && styles.inUse]}
      >
        <Icon name="iconFilter" size={spacings.space16} />
        <Text type="fs14fw600White">Filter</Text>
      </Pressable>
      <ListView
        list={list}
        renderItem={renderRow}
        empty={<Empty picture="emptyChatModeration" text={NO_ROWS} />}
        failed={<LoadFailure title={NO_ROWS} onRetry={list.reload} />}
        // A pull shows the whole history again.
        onRefresh={() => show({})}
      />
      <ModalFilterDate
        modalVisible={isFilterOpen}
        setModalVisible={setFilterOpen}
        onApply={narrow}
      />
    </>
  )
}

const renderRow = (row: SellerWithdrawalRow) => <WithdrawalHistoryItem data={row} />

const styles = StyleSheet.create({
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space6,
    width: percentOfWidth(25),
    height: spacings.space36,
    marginHorizontal: spacings.space16,
    marginVertical: spacings.space12,
    borderWidth: 1,
    borderColor: colors.textField,
    borderRadius: radius.round8,
  },
  inUse: {borderColor: colors.primary},
})
