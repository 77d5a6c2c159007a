import type {Side} from '../orders/model.ts'

export type {Side}

export type Message = {
  id: string
  /** Who wrote it: the buyer ("member") or the store. */
  side: Side
  text: string
  created: string
  productId?: string
  orderItemId?: string
}

/** The two sides of a conversation. The store is identified by the member id of its owner. */
export type Parties = {buyerId: string; ownerId: string}

export type Conversation = Parties & {
  id: string
  /** Oldest first. */
  messages: Message[]
  unread: Record<Side, number>
}

export const memberIdOn = (side: Side, {buyerId, ownerId}: Parties) =>
  side === 'member' ? buyerId : ownerId

/** An announcement that the marketplace sends to every member. */
export type MarketEvent = {
  id: string
  /**
   * The banner of the home screen that gives the event its title, its picture and the page that it
   * opens.
   */
  bannerId: string
  description: string
  date: string
  unreadBy: Set<string>
  /** By member id. */
  clicks: Map<string, number>
}
