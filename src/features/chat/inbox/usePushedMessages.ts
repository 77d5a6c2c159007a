import {useEffect, useEffectEvent} from 'react'

import {changeRow} from '@/core/query/changeRow'
import type {PagedList} from '@/core/query/usePagedList'
import {readCell, watchCell, writeCell} from '@/core/state/cells'

import type {ChatConversation, ChatSide} from '../api'
import {aLastChat, fetchListChat, refetchInbox} from '../inboxState'
import {counterpartIn, includesPush} from './rules'

/** When a chat message comes by push, raises the number of unread messages in its inbox row. */
export function usePushedMessages(side: ChatSide, {rows, isFetching}: PagedList<ChatConversation>) {
  const take = useEffectEvent((when: 'now' | 'earlier') => {
    const pushed = readCell(aLastChat)
    if (pushed?.receiver_type !== side) return
    // The chat tab and the route "Chat" can both be open, but must count the message only once.
    writeCell(aLastChat, null)

    const row = rows.find(each => counterpartIn(each, side).id === pushed.sender_id)
    // A load that is already running may have been requested before the message arrived, so the
    // inbox loads once more.
    if (!row?.id || isFetching) return void refetchInbox(side)
    if (when === 'earlier' && includesPush(row, pushed)) return

    changeRow(fetchListChat(side), row.id, known => ({
      unread_count: known.unread_count + 1,
      last_message: pushed.chat || known.last_message,
      message_created: pushed.chat_created || known.message_created,
    }))
  })

  useEffect(() => watchCell(aLastChat, () => take('now')), [])

  useEffect(() => {
    if (!isFetching) take('earlier')
  }, [isFetching])
}
