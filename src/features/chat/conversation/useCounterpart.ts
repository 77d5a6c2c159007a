import type {RouteParams} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {usePresence} from '@/shared/store/usePresence'

import type {Conversation} from '../api'
import {fetchHeaderChat} from './queries'

export type Counterpart = ReturnType<typeof useCounterpart>

/** Who is on the other side: as the opener knew it, else as the server tells. */
export function useCounterpart(conversation: Conversation, params: RouteParams['ChatDetail']) {
  const header = useFetched(params.senderCode ? undefined : fetchHeaderChat(conversation))
  const {data} = header
  const isStore = conversation.type === 'member'

  return {
    isLoading: header.status === 'loading',
    name: (isStore ? data?.store_name : data?.sender_name) ?? params.senderName,
    photo: (isStore ? data?.store_logo : data?.sender_photo) ?? params.senderPhoto,
    presence: usePresence(params.senderCode || data?.receiver_code),
  }
}
