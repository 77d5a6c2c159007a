import type {Side} from '../orders/model.ts'

export type {Side}

export type Message = {
  id: string
  /** The side of its author. */
  side: Side
  text: string
  created: string
  productId?: string
  orderItemId?: string
}

/** One buyer and one store, which goes by the member id of its owner. */
export type Parties = {buyerId: string; ownerId: string}

export type Conversation = Parties & {
  id: string
  /** Oldest first. */
  messages: Message[]
  unread: Record<Side, number>
}

export const memberIdOn = (side: Side, {buyerId, ownerId}: Parties) =>
  side === 'member' ? buyerId : ownerId

/** An announcement of the market, which every member gets. */
export type MarketEvent = {
  id: string
  /** One of the home's banners, which gives it its picture, its page and its target. */
  bannerId: string
  description: string
  date: string
  unreadBy: Set<string>
  /** By member id. */
  clicks: Map<string, number>
}
