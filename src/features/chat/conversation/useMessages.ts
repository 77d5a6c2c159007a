import {useEffect, useEffectEvent, useLayoutEffect} from 'react'

import {queryClient} from '@/core/query/queryClient'
import {useCatchUp} from '@/core/query/useCatchUp'
import {usePagedList} from '@/core/query/usePagedList'
import {setterForCurrentMember, writeCell, type Setter} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'

import type {ChatMessage, Conversation} from '../api'
import {afLiveMessages, aOpenConversations, isOpen, type LiveMessage} from '../conversationState'
import {refetchInbox} from '../inboxState'
import {fetchListChatDetail} from './queries'
import {generateItem, hasGoneOnSince, messagesToKeep, loadedMessages} from './timeline'
import {useMarkAsRead} from './useMarkAsRead'

/**
 * The messages and day lines of an open conversation, and the paged list that loads the messages.
 */
export function useMessages(conversation: Conversation, lastMessage: string | undefined) {
  const list = usePagedList(fetchListChatDetail(conversation))
  const lives = useCellValue(afLiveMessages(conversation))
  const loaded = useLoadedMessages(list.rows)
  const items = generateItem(loaded, lives)

  useRegisterConversation(conversation, list.status === 'ready' ? (loaded[0] ?? null) : undefined)
  useMarkAsRead(conversation, {loaded, lives, lastMessage})
  useCatchUp(fetchListChatDetail(conversation))
  useUnloadWarning(messagesToKeep(lives, loaded).length > 0)
  useClosing(set => {
    if (hasGoneOnSince(items, lastMessage)) void refetchInbox(conversation.type)
    if (!isOpen(conversation)) forget(set, conversation, loaded)
  })

  return {list, items}
}

/** Memoized, so that a message just sent or pushed doesn't sort all pages again. */
function useLoadedMessages(rows: ChatMessage[]) {
  'use memo'
  return loadedMessages(rows)
}

function useRegisterConversation(conversation: Conversation, newest: LiveMessage['follows']) {
  useLayoutEffect(() => {
    const open = {conversation, newest}
    writeCell(aOpenConversations, others => [...others, open])
    return () => writeCell(aOpenConversations, all => all.filter(one => one !== open))
  }, [conversation, newest])
}

/**
 * Calls `onClose` when the conversation closes. The member may be signed out by then, so `set` is
 * made beforehand.
 */
function useClosing(onClose: (set: Setter) => void) {
  const close = useEffectEvent(onClose)
  useEffect(() => {
    const set = setterForCurrentMember()
    return () => close(set)
  }, [])
}

/** Forgets a closed conversation, except for messages that have not reached the server. */
function forget(set: Setter, conversation: Conversation, loaded: ChatMessage[]) {
  set(afLiveMessages(conversation), lives => messagesToKeep(lives, loaded))
  queryClient.removeQueries({queryKey: fetchListChatDetail(conversation).key})
}
