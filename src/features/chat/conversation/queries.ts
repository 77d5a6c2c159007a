import type {PagedListSource} from '@/core/query/usePagedList'

import {fetchChatDetails, fetchHeaderData, type ChatMessage, type Conversation} from '../api'

export const fetchListChatDetail = (conversation: Conversation): PagedListSource<ChatMessage> => ({
  // Lists are reloaded by the first part of their key. It contains the ids, so that reloading one
  // conversation leaves another open one alone.
  key: [`chatDetailList/${conversation.receiverid}/${conversation.memberid}`],
  fetchPage: page => fetchChatDetails(conversation, page),
})

export const fetchHeaderChat = (conversation: Conversation) => ({
  key: ['chatHeader', conversation] as const,
  fetch: () => fetchHeaderData(conversation),
})
