/*
 * Lists the signed-in member's complaints page by page and opens the chat of the one that is
 * pressed. A single source, built from the member's id, serves both the list and `reload`, so a
 * return to the screen or an order push refetches the very pages on show.
 */
import {StyleSheet} from 'react-native'

import {useOnSight} from '@/core/hooks/useOnSight'
import {sMemberId} from '@/core/member/cells'
import {pushRoute} from '@/core/navigation/openRoute'
import {refetchPages} from '@/core/query/useCatchUp'
import {usePagedList} from '@/core/query/usePagedList'
import {useCellValue} from '@/core/state/useCell'
import {Empty} from '@/ui/feedback/Empty'
import {Screen} from '@/ui/layout/Screen'
import {ListView} from '@/ui/list/ListView'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {useOnOrderPush} from '../useOnOrdersChanged'
import type {ComplaintRecord} from './api'
import {ComplaintListItem} from './ComplaintListItem'
import {fetchComplaintList} from './complaintListState'
import {DoReadOne} from './storeModerationState'

/** The buyer's own complaints. */
export function ComplaintListScreen() {
  // Subscribes to the id, so a change of member renders again with that member's source.
  const source = fetchComplaintList(useCellValue(sMemberId))
  const complaints = usePagedList(source)
  const readOne = DoReadOne()
  const reload = () => void refetchPages(source)
  // The buyer may come back from a chat in which a complaint was read or closed.
  useOnSight(reload)
  useOnOrderPush(reload)

  // Marking as read isn't awaited, so the chat opens without waiting for the server. Mind the
  // names: the read request takes the complaint's `id`, but the chat takes the order item's id,
  // the complaint's code as `name`, and its status, such as '2', as `code`.
  function open({id, transaction_detail_id, code, status_code}: ComplaintRecord) {
    void readOne.execute(id, 'member')
    pushRoute('ComplaintChat', {
      transaction_id: transaction_detail_id,
      name: code,
      code: status_code,
    })
  }

  return (
    <Screen edges={['bottom']}>
      <ListView
        list={complaints}
        renderItem={item => <ComplaintListItem item={item} onPress={open} />}
        ItemSeparatorComponent={Gap}
        onEndReachedThreshold={0.5}
        contentContainerStyle={styles.rows}
        empty={
          <Empty
            picture="emptyComplaint"
            title="Tidak ada komplain"
            text="Semoga transaksimu lancar selalu ya"
          />
        }
      />
    </Screen>
  )
}

/**
 * Stays outside the screen component: a new function on each render would be a new component type,
 * and React would remount the gaps.
 */
const Gap = () => <View height={spacings.space12} />

const styles = StyleSheet.create({rows: {padding: spacings.space16}})
