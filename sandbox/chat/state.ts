import type {Conversation, MarketEvent} from './model.ts'

export const createChatState = () => ({
  /** The one with the latest message comes first. */
  conversations: [] as Conversation[],
  /** Newest first. */
  events: [] as MarketEvent[],
  lastMessageId: 1000,
})
