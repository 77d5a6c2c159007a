/*
 * Lists the conversations of one side, buyer or store, and opens a chat when its row is pressed.
 * The paged list is shared with the hook for pushed messages and is also caught up separately. A
 * member without a store sees a placeholder on the store side instead of the plain empty state.
 */
import {StyleSheet} from 'react-native'

import {toDateFromNow} from '@/core/format/relativeTime'
import {useNow} from '@/core/hooks/useNow'
import {aProfileData} from '@/core/member/cells'
import {pushRoute} from '@/core/navigation/openRoute'
import {useCatchUp} from '@/core/query/useCatchUp'
import {usePagedList} from '@/core/query/usePagedList'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {InboxRow, UnreadBadge} from '@/shared/chat/InboxRow'
import {fetchCounter} from '@/shared/notifications/counters'
import {NoStorePlaceholder} from '@/shared/store/NoStorePlaceholder'
import {StoreAvatar} from '@/shared/store/StoreAvatar'
import {Empty} from '@/ui/feedback/Empty'
import {ListView} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import type {ChatConversation, ChatSide} from '../api'
import {fetchListChat, readRow} from '../inboxState'
import {ModerationEntry} from './ModerationEntry'
import {conversationParamsOf, counterpartIn} from './rules'
import {usePushedMessages} from './usePushedMessages'

const CAPTIONS = {member: 'Pesan Toko', store: 'Pesan Pembeli'}

/** The member's conversations as a buyer, or those of the member's store. */
export function ConversationInbox({side}: {side: ChatSide}) {
  // While there is no profile, this is false too, so the store side treats the member as having no
  // store.
  const hasStore = Boolean(useCellValue(aProfileData)?.store_id)
  const lacksStore = side === 'store' && !hasStore
  const list = usePagedList(fetchListChat(side))
  usePushedMessages(side, list)
  useCatchUp(fetchListChat(side))

  // The tab's dot comes from the counters and not from this list, so a pull has to renew both.
  function refresh() {
    void list.reload()
    void runTask(fetchCounter)
  }

  // The index is part of each key, so two rows with the same id, such as '5-0' and '5-20', don't
  // clash. The caption shows only above actual rows, which leaves the empty state without a
  // heading.
  return (
    <>
      {!lacksStore && <ModerationEntry userType={side} />}
      <ListView
        list={list}
        keyExtractor={({id}, index) => `${id}-${index}`}
        renderItem={row => <ChatListItem row={row} side={side} />}
        header={
          list.rows.length > 0 ? (
            <Text role="heading" type="fs14fw700DarkGrey" style={styles.caption}>
              {CAPTIONS[side]}
            </Text>
          ) : null
        }
        empty={lacksStore ? <NoStorePlaceholder /> : <NoConversations />}
        onRefresh={refresh}
      />
    </>
  )
}

function ChatListItem({row, side}: {row: ChatConversation; side: ChatSide}) {
  // Which party counts as the other one depends on the side, as a row holds both.
  const {name, photo} = counterpartIn(row, side)
  const age = useNow(() => toDateFromNow(row.message_created))

  // Marking as read isn't awaited, so the chat opens at once. A row with `unread_count` 0 sends
  // nothing.
  function open() {
    if (row.unread_count > 0) void readRow(row.id, side)
    pushRoute('ChatDetail', conversationParamsOf(row, side))
  }

  return (
    <InboxRow
      picture={<StoreAvatar photo={photo} />}
      title={name}
      preview={row.last_message}
      time={age}
      mark={<UnreadBadge count={row.unread_count} />}
      onPress={open}
    />
  )
}

const NoConversations = () => (
  <Empty
    picture="emptyChat"
    title="Belum ada obrolan"
    text="Obrolan yang berlangsung akan muncul di sini"
  />
)

const styles = StyleSheet.create({
  caption: {paddingHorizontal: spacings.space16, paddingVertical: spacings.space8},
})
