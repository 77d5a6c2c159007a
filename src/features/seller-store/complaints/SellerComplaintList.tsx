/*
 * Renders a paged list of complaints, covered by a spinner for a fixed time after a first load and
 * after each pull-to-refresh. One source feeds the list, its refetches and its retry, so an order
 * push, a return to the screen and a read complaint all renew the same rows. A pressed row hands
 * its whole record back to the screen, which marks it as read if needed and then opens the chat.
 */
import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'

import {toDateFromNow} from '@/core/format/relativeTime'
import {useDebounce} from '@/core/hooks/useDebounce'
import {useNow} from '@/core/hooks/useNow'
import {useOnSight} from '@/core/hooks/useOnSight'
import {pushRoute} from '@/core/navigation/openRoute'
import {reloadReads} from '@/core/query/queryClient'
import {refetchPages} from '@/core/query/useCatchUp'
import {usePagedList} from '@/core/query/usePagedList'
import type {ComplaintRecord} from '@/features/orders/complaint/api'
import {DoReadOne, fetchListChat} from '@/features/orders/complaint/storeModerationState'
import {useOnOrderPush} from '@/features/orders/useOnOrdersChanged'
import {InboxRow, UnreadBadge} from '@/shared/chat/InboxRow'
import {StoreAvatar} from '@/shared/store/StoreAvatar'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {ListView} from '@/ui/list/ListView'
import {spacings} from '@/ui/theme/metrics'

const COVER_MS = 1000
const RELOAD_AFTER_READ_MS = 2000

/** The complaints of buyers about the member's store. A row opens the complaint's chat. */
export function SellerComplaintList() {
  const source = fetchListChat()
  const complaints = usePagedList(source)
  // False from the start if the list is ready at the first render, so rows that are already there
  // appear without a spinner.
  const [isCovered, setCovered] = useState(complaints.status !== 'ready')
  const readOne = DoReadOne()
  const afterRead = useDebounce()
  // A pressed row tells the chat the complaint's status, so the rows must be up to date.
  useOnOrderPush(() => void refetchPages(source))
  useOnSight(() => refetchPages(source))

  useEffect(() => {
    if (!isCovered) return
    // Time alone lifts the cover, not the end of the load. If a load takes 3 seconds, the list is
    // mounted after 1 and is left to show its own `loading` part.
    const timer = setTimeout(() => setCovered(false), COVER_MS)
    return () => clearTimeout(timer)
  }, [isCovered])

  function refresh() {
    void complaints.reload()
    // Covering unmounts the list, and the change of `isCovered` starts the timer again.
    setCovered(true)
  }

  function open(item: ComplaintRecord) {
    if (item.store_unread_count > 0) {
      // Not awaited, so the chat opens at once. The refetch waits 2 seconds, because one that
      // overtook this request could bring back the old unread count.
      void readOne.execute(item.id, 'store')
      afterRead.schedule(() => void refetchPages(source), RELOAD_AFTER_READ_MS)
    }
    // Mind the names: the chat's `name` is the complaint's `code`, and its `code` is the
    // complaint's status.
    pushRoute('ComplaintChat', {
      transaction_id: item.transaction_detail_id,
      name: item.code,
      code: item.status_code,
      isSeller: true,
    })
  }

  const spinner = <Spinner />

  return (
    <Screen edges={['bottom']}>
      {isCovered ? (
        spinner
      ) : (
        <ListView
          list={complaints}
          renderItem={item => <SellerComplaintRow item={item} onPress={open} />}
          onRefresh={refresh}
          onEndReachedThreshold={0.1}
          contentContainerStyle={styles.rows}
          loading={spinner}
          empty={
            <Empty
              picture="emptyComplaint"
              title="Tidak ada komplain"
              text="Semoga transaksimu lancar selalu ya"
            />
          }
          failed={<LoadFailure onRetry={() => void reloadReads(source.key[0])} />}
        />
      )}
    </Screen>
  )
}

type RowProps = {item: ComplaintRecord; onPress: (item: ComplaintRecord) => void}

function SellerComplaintRow({item, onPress}: RowProps) {
  const age = useNow(() => toDateFromNow(item.resolusi_created))

  // `||` lets an empty sender name fall back to `trans_code` too, which `??` would not.
  return (
    <InboxRow
      picture={<StoreAvatar photo={item.sender_photo} />}
      title={item.sender_name || item.trans_code}
      preview={item.code}
      time={age}
      mark={<UnreadBadge count={item.store_unread_count} />}
      onPress={() => onPress(item)}
    />
  )
}

const styles = StyleSheet.create({rows: {paddingBottom: spacings.space20}})
