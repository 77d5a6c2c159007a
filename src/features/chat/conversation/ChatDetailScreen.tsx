import {useEffect, useRef, useState} from 'react'

import {sMemberId} from '@/core/member/cells'
import type {RouteParams, ScreenProps} from '@/core/navigation/routes'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import type {ChatListHandle} from '@/shared/chat/ChatList'
import {Screen} from '@/ui/layout/Screen'

import type {Conversation} from '../api'
import {aProductDetailChat, aTransactionDetailChat} from '../attachments'
import {ChatAttachmentPreview} from './components/ChatAttachmentPreview'
import {ChatHeader} from './components/ChatHeader'
import {ChatInput, ChatTemplateChips} from './components/ChatInput'
import {ChatMessageList} from './components/ChatMessageList'
import {InactiveStoreWarning} from './components/warnings'
import {conversationOf} from './rules'
import {postNewChat} from './sending'
import {useCounterpart} from './useCounterpart'

/** One buyer and one store. All that it loads and sends goes by the ids of its own route. */
export function ChatDetailScreen({route: {params}}: ScreenProps<'ChatDetail'>) {
  const ids = conversationOf(params, useCellValue(sMemberId))

  // `openRoute` can hand this screen other ids: then it is another conversation, from the ground up.
  return <Chat key={Object.values(ids).join('/')} ids={ids} params={params} />
}

function Chat({ids, params}: {ids: Conversation; params: RouteParams['ChatDetail']}) {
  const [conversation] = useState(ids)
  const counterpart = useCounterpart(conversation, params)
  const list = useRef<ChatListHandle>(null)
  useEffect(() => dropAttachments, [])

  function send() {
    void runTask(postNewChat, conversation)
    list.current?.showNewest()
  }

  return (
    <Screen>
      <ChatHeader counterpart={counterpart} />
      <InactiveStoreWarning type={conversation.type} presence={counterpart.presence} />
      <ChatMessageList ref={list} conversation={conversation} lastMessage={params.lastMessage} />
      <ChatTemplateChips />
      <ChatAttachmentPreview />
      <ChatInput onSend={send} />
    </Screen>
  )
}

function dropAttachments() {
  resetCell(aTransactionDetailChat)
  resetCell(aProductDetailChat)
}
