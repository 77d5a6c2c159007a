import type {Conversation, MarketEvent} from './model.ts'

export const createChatState = () => ({
  /** The one that was last written in comes first. */
  conversations: [] as Conversation[],
  /** Newest first. */
  events: [] as MarketEvent[],
  lastMessageId: 1000,
})
