/*
 * Shows a conversation's messages and day lines, or a placeholder while there are none.
 * `useMessages` returns both the items to draw and the paged list behind them: the items decide
 * whether the list appears, and the paged list's flags tell what is loading or has failed.
 * `ChatList` asks for older pages, and `OlderMessages` reports on them at the start of the list.
 */
import type {Ref} from 'react'
import {ScrollView} from 'react-native'

import {toDate} from '@/core/format/dates'
import type {PagedList} from '@/core/query/usePagedList'
import {ChatList, type ChatListHandle} from '@/shared/chat/ChatList'
import {ChatShimmer} from '@/shared/chat/ChatShimmer'
import {DayLine} from '@/shared/chat/DayLine'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {NextPageFailure} from '@/ui/list/ListView'
import {PullToRefresh} from '@/ui/list/PullToRefresh'
import {View} from '@/ui/View'

import {PAGE_SIZE, type ChatMessage, type Conversation} from '../../api'
import type {TimelineItem} from '../timeline'
import {useMessages} from '../useMessages'
import {ChatBubble} from './ChatBubble'
import {OutsideTradeWarning} from './warnings'

type Props = {conversation: Conversation; lastMessage?: string; ref: Ref<ChatListHandle>}

export function ChatMessageList({conversation, lastMessage, ref}: Props) {
  const {list, items} = useMessages(conversation, lastMessage)
  const {status, isRefreshing, reload, fetchNextPage} = list

  // Only day lines have a `date`, which is how the two kinds are told apart. `keyOf` relies on the
  // same test.
  const renderItem = (item: TimelineItem) =>
    'date' in item ? (
      <DayLine text={toDate(item.date)} />
    ) : (
      <ChatBubble item={item} conversation={conversation} />
    )

  // Loading and failure take over the whole area only when there is nothing to show. With items
  // present, both are reported by `OlderMessages` instead, and the messages stay visible.
  if (items.length === 0 && status === 'loading') return <ChatShimmer />
  if (items.length === 0) {
    return (
      <View flex>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={reload} />}
        >
          <OutsideTradeWarning />
          {status === 'failed' && <LoadFailure onRetry={reload} />}
        </ScrollView>
      </View>
    )
  }

  // After a failed page, `onOlderNeeded` is withheld so that scrolling does not repeat the
  // request. The retry button in `OlderMessages` then calls `fetchNextPage`.
  return (
    <ChatList
      ref={ref}
      items={items}
      keyOf={keyOf}
      renderItem={renderItem}
      start={<OlderMessages list={list} />}
      onOlderNeeded={list.nextPageFailed ? undefined : fetchNextPage}
      refreshing={isRefreshing}
      onRefresh={reload}
    />
  )
}

const keyOf = (item: TimelineItem) => ('date' in item ? item.id : item.key)

/** Shown above the oldest message while earlier ones load, or when they could not be loaded. */
function OlderMessages({list}: {list: PagedList<ChatMessage>}) {
  // The two failures need different retries: here the list itself failed and is reloaded, while
  // below only the next page is requested again.
  if (list.status === 'failed') return <NextPageFailure onRetry={list.reload} />
  if (list.nextPageFailed) return <NextPageFailure onRetry={list.fetchNextPage} />

  // Fewer rows than one page suggest that nothing older exists. With 14 rows a request for the
  // next page shows no spinner; with 15 it does.
  const isFullPage = list.rows.length >= PAGE_SIZE
  const isWaiting = list.status === 'loading' || (list.isFetchingNextPage && isFullPage)
  return isWaiting ? <Spinner /> : null
}
