import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {dateNow, toDate} from '@/core/format/dates'
import {useNow} from '@/core/hooks/useNow'
import {useFetched} from '@/core/query/useFetched'
import {Pressable} from '@/ui/buttons/Pressable'
import {ModalFilterDate} from '@/ui/date/ModalFilterDate'
import {Empty} from '@/ui/feedback/Empty'
import {ListView, wholeList} from '@/ui/list/ListView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfWidth, radius, spacings} from '@/ui/theme/metrics'

import type {SellerWithdrawalRow} from '../api'
import {withdrawalListSource} from '../withdrawalState'
import {WithdrawalHistoryItem} from './WithdrawalHistoryItem'

/** Both days are undefined until the filter is used, and null after its "Reset". */
type ChosenDays = {start?: string | null; end?: string | null}

/** The store's withdrawals, of all time or of a range of days. */
export function WithdrawalHistory() {
  const today = useNow(() => toDate(dateNow()))
  const [{start, end}, setChosen] = useState<ChosenDays>({})
  const [isFilterOpen, setFilterOpen] = useState(false)
  const list = wholeList(
    useFetched(withdrawalListSource({start: start ?? undefined, end: end === null ? today : end})),
  )

  /** Choosing other days loads the list by itself. For the same days, it has to be reloaded. */
  function show(next: ChosenDays) {
    if (next.start === start && next.end === end) void list.reload()
    else setChosen(next)
  }

  return (
    <>
      <Pressable
        onPress={() => setFilterOpen(true)}
        style={[styles.filter, Boolean(start) && styles.inUse]}
      >
        <Icon name="iconFilter" size={spacings.space16} />
        <Text type="fs14fw600White">Filter</Text>
      </Pressable>
      <ListView
        list={list}
        renderItem={renderRow}
        empty={<Empty picture="emptyChatModeration" text="Belum ada transaksi" />}
        // Pulling shows all withdrawals again, whatever days were chosen.
        onRefresh={() => show({})}
      />
      <ModalFilterDate
        modalVisible={isFilterOpen}
        setModalVisible={setFilterOpen}
        onApply={(from, until) => show({start: from, end: until})}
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
