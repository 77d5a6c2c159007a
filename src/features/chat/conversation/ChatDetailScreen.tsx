/*
 * Shows one conversation and connects its parts. The route's params and the signed-in member's id
 * become a pair of parties, and that pair decides which messages, counterpart and attachments are
 * used. `ChatDetailScreen` works out the pair and keys `Chat` by it, so `Chat` can treat its
 * conversation as fixed while mounted. The typed text does not pass through here; sending hands
 * only the conversation and the attachments to `postNewChat`.
 */
import {useRef, useState} from 'react'

import {sMemberId} from '@/core/member/cells'
import type {RouteParams, ScreenProps} from '@/core/navigation/routes'
import {useOnNotified} from '@/core/navigation/openNotified'
import {refetchPages} from '@/core/query/useCatchUp'
import {showSnackbar} from '@/core/snackbar'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import type {ChatListHandle} from '@/shared/chat/ChatList'
import {Screen} from '@/ui/layout/Screen'

import type {Conversation} from '../api'
import {ChatAttachmentPreview} from './components/ChatAttachmentPreview'
import {ChatHeader} from './components/ChatHeader'
import {ChatInput, ChatTemplateChips} from './components/ChatInput'
import {ChatMessageList} from './components/ChatMessageList'
import {InactiveStoreWarning} from './components/warnings'
import {fetchListChatDetail} from './queries'
import {conversationOf, hasBothParties} from './rules'
import {postNewChat} from './sending'
import {useAttachments} from './useAttachments'
import {useCounterpart} from './useCounterpart'

/** The chat of one buyer and one store. Several can be open at once, one above the other. */
export function ChatDetailScreen({route: {params}}: ScreenProps<'ChatDetail'>) {
  const ids = conversationOf(params, useCellValue(sMemberId))

  // `openRoute` can give this screen new ids while it is open. The key then starts the other
  // conversation afresh.
  return <Chat key={Object.values(ids).join('/')} ids={ids} params={params} />
}

function Chat({ids, params}: {ids: Conversation; params: RouteParams['ChatDetail']}) {
  // Keeps the object of the first render, so the hooks and children below get the same one each
  // time. Other ids come with another key, and so with a new mount.
  const [conversation] = useState(ids)
  const counterpart = useCounterpart(conversation, params)
  const list = useRef<ChatListHandle>(null)
  const [attachments, setAttachments] = useAttachments(ids.receiverid)

  useOnNotified(() => {
    list.current?.showNewest()
    void refetchPages(fetchListChatDetail(conversation))
  })

  function send() {
    // This check comes first, so that without both parties the attachments stay in place and the
    // list does not move.
    if (!hasBothParties(conversation)) return showSnackbar('Penerima pesan tidak ditemukan.')

    // The task gets this render's attachments as an argument, so clearing them on the next line
    // does not take them from the message. The preview empties at once, without waiting for the
    // answer.
    void runTask(postNewChat, conversation, attachments)
    if (attachments.order || attachments.product) setAttachments({})
    list.current?.showNewest()
  }

  return (
    <Screen>
      <ChatHeader counterpart={counterpart} />
      <InactiveStoreWarning type={conversation.type} presence={counterpart.presence} />
      <ChatMessageList ref={list} conversation={conversation} lastMessage={params.lastMessage} />
      <ChatTemplateChips />
      <ChatAttachmentPreview attachments={attachments} onChange={setAttachments} />
      <ChatInput onSend={send} />
    </Screen>
  )
}
