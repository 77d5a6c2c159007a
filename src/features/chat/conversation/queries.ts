/*
 * Pairs the requests for a chat's messages and header with the keys under which their answers are
 * cached.
 */
import type {PagedListSource} from '@/core/query/usePagedList'

import {fetchChatDetails, fetchHeaderData, type ChatMessage, type Conversation} from '../api'

export const fetchListChatDetail = (conversation: Conversation): PagedListSource<ChatMessage> => ({
  key: [`chatDetailList/${conversation.receiverid}/${conversation.memberid}`],
  fetchPage: page => fetchChatDetails(conversation, page),
})

/**
 * The key holds the whole conversation, so a late answer stays with the chat that asked.
 */
export const fetchHeaderChat = (conversation: Conversation) => ({
  key: ['chatHeader', conversation] as const,
  fetch: () => fetchHeaderData(conversation),
})
