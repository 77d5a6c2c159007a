import {useEffect, useEffectEvent, useLayoutEffect} from 'react'

import {queryClient} from '@/core/query/queryClient'
import {useCatchUp} from '@/core/query/useCatchUp'
import {usePagedList} from '@/core/query/usePagedList'
import {setterForCurrentMember, writeCell, type Setter} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'

import type {ChatMessage, Conversation} from '../api'
import {afLiveMessages, aOpenConversations, isOpen, type LiveMessage} from '../conversationState'
import {refetchInbox} from '../inboxState'
import {fetchListChatDetail} from './queries'
import {generateItem, hasGoneOnSince, leftOver, loadedMessages} from './timeline'
import {useMarkAsRead} from './useMarkAsRead'

/** The items of an open conversation, and the paged list that they grow from. */
export function useMessages(conversation: Conversation, lastMessage: string | undefined) {
  const list = usePagedList(fetchListChatDetail(conversation))
  const lives = useCellValue(afLiveMessages(conversation))
  const loaded = useLoadedMessages(list.rows)
  const items = generateItem(loaded, lives)

  useTakePushes(conversation, list.status === 'ready' ? (loaded[0] ?? null) : undefined)
  useMarkAsRead(conversation, {loaded, lives, lastMessage})
  useCatchUp(fetchListChatDetail(conversation))
  useClosing(set => {
    if (hasGoneOnSince(items, lastMessage)) void refetchInbox(conversation.type)
    if (!isOpen(conversation)) forget(set, conversation, loaded)
  })

  return {list, items}
}

/** A hook of its own, so that a live message does not have all pages sorted again. */
function useLoadedMessages(rows: ChatMessage[]) {
  'use memo'
  return loadedMessages(rows)
}

function useTakePushes(conversation: Conversation, newest: LiveMessage['follows']) {
  useLayoutEffect(() => {
    const open = {conversation, newest}
    writeCell(aOpenConversations, others => [...others, open])
    return () => writeCell(aOpenConversations, all => all.filter(one => one !== open))
  }, [conversation, newest])
}

/** The setter reaches what was put aside when the session has ended, and the member may come back. */
function useClosing(onClose: (set: Setter) => void) {
  const close = useEffectEvent(onClose)
  useEffect(() => {
    const set = setterForCurrentMember()
    return () => close(set)
  }, [])
}

/** The next visit loads its pages afresh. Only what has not reached the server waits for it. */
function forget(set: Setter, conversation: Conversation, loaded: ChatMessage[]) {
  set(afLiveMessages(conversation), lives => leftOver(lives, loaded))
  queryClient.removeQueries({queryKey: fetchListChatDetail(conversation).key})
}
