/*
 * Works out whom the member is talking to. Fetched header data wins over the route's params, and
 * the header is requested only when the route has no sender code. A failed header is tried again
 * whenever the messages start loading, so it needs no retry button of its own.
 */
import {useIsFetching} from '@tanstack/react-query'
import {useEffect, useEffectEvent} from 'react'

import type {RouteParams} from '@/core/navigation/routes'
import {queryClient} from '@/core/query/queryClient'
import {useFetched} from '@/core/query/useFetched'
import {usePresence} from '@/shared/store/usePresence'

import type {Conversation} from '../api'
import {fetchHeaderChat, fetchListChatDetail} from './queries'

export type Counterpart = ReturnType<typeof useCounterpart>

/** The other party's name, photo and presence. The route may already contain the name and photo. */
export function useCounterpart(conversation: Conversation, params: RouteParams['ChatDetail']) {
  const header = useFetched(params.senderCode ? undefined : fetchHeaderChat(conversation))
  const {data} = header
  const isStore = conversation.type === 'member'

  useWithMessages(conversation, () => {
    if (header.hasFailed) header.reload()
  })

  return {
    isLoading: header.status === 'loading',
    name: (isStore ? data?.store_name : data?.sender_name) ?? params.senderName,
    photo: (isStore ? data?.store_logo : data?.sender_photo) ?? params.senderPhoto,
    presence: usePresence(params.senderCode || data?.receiver_code),
  }
}

/** Calls `onAsked` each time the messages of the conversation are requested. */
function useWithMessages(conversation: Conversation, onAsked: () => void) {
  const {key} = fetchListChatDetail(conversation)
  const isAsking = useIsFetching({queryKey: key}, queryClient) > 0
  // The effect event sees the newest `onAsked`, and so the current `hasFailed`, without becoming a
  // dependency of the effect.
  const tell = useEffectEvent(onAsked)

  // Overlapping requests count as one, since `isAsking` stays true until the last has ended.
  useEffect(() => {
    if (isAsking) tell()
  }, [isAsking])
}
