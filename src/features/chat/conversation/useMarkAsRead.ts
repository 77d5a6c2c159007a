import {useEffect, useRef} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {readCell, resetCell} from '@/core/state/cells'
import {runTask, type Task} from '@/core/tasks/runTask'
import {aCounterNotification} from '@/shared/notifications/counters'

import {fetchChats, type ChatMessage, type Conversation} from '../api'
import type {LiveMessage} from '../conversationState'
import {aLastChat, readRow} from '../inboxState'

/** How many pages of the inbox, newest first, are searched for a conversation. */
const MOST_PAGES = 3

const COUNTERS = {member: 'counter_buyer_message', store: 'counter_seller_message'} as const

/**
 * Marks a conversation as read. That needs the id of its inbox row, which has to be found first.
 */
const readConversation: Task<[Conversation]> =
  ({hasMemberLeft}) =>
  async ({type, memberid, receiverid}) => {
    if (Number(readCell(aCounterNotification)?.[COUNTERS[type]]) === 0) return

    for (let page = 1; page <= MOST_PAGES; page += 1) {
      const rows = (await fetchChats(type, page))?.data ?? []
      if (rows.length === 0 || hasMemberLeft()) return
      const row = rows.find(one => one.sender_id === memberid && one.receiver_id === receiverid)
      if (row) return void (row.unread_count > 0 && readRow(row.id, type))
    }
  }

type Seen = {
  /** Newest first. */
  loaded: ChatMessage[]
  lives: LiveMessage[]
  /** The text of the last message that the inbox has marked as read. */
  lastMessage: string | undefined
}

/** Marks new messages as read, but not while another screen covers the chat. */
export function useMarkAsRead(conversation: Conversation, {loaded, lives, lastMessage}: Seen) {
  const lastPush = lives.findLast(live => live.state === 'pushed')
  const lastRead = useRef<LiveMessage>(undefined)
  const isInFront = useIsOnScreen()
  const [newest] = loaded
  const isNews = newest && newest.type !== conversation.type && newest.chat !== lastMessage
  const unreadId = isInFront && isNews ? newest.id : undefined

  useEffect(() => {
    if (!isInFront || !lastPush || lastPush === lastRead.current) return
    lastRead.current = lastPush
    resetCell(aLastChat)
    void readRow(lastPush.message.id, conversation.type)
  }, [isInFront, lastPush, conversation.type])

  useEffect(() => {
    if (unreadId !== undefined) void runTask(readConversation, conversation)
  }, [unreadId, conversation])
}
