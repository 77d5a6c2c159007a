/** A purchase, a sale, or something that happened in the hub. */
export type NotificationKind = 'purchase' | 'sale' | 'hub'

export type Notification = {
  id: string
  kind: NotificationKind
  sender: string
  text: string
  /** What a press opens: "transaction" and an order code, "comment" and a post id, and so on. */
  target: {type: string; id: string}
  created: string
  isRead: boolean
}

export type Announcement = {id: string; title: string; text: string; created: string}

export type ChatSide = 'member' | 'store' | 'event'

/** All that waits for one member. */
export type Inbox = {
  notifications: Notification[]
  readAnnouncementIds: Set<string>
  unreadChats: {id: string; side: ChatSide; count: number}[]
}

export const createInbox = (contents: Partial<Inbox> = {}): Inbox => ({
  notifications: [],
  readAnnouncementIds: new Set(),
  unreadChats: [],
  ...contents,
})

export function countersOf(inbox: Inbox, announcements: Announcement[]) {
  const unread = (kind: NotificationKind) =>
    inbox.notifications.filter(each => each.kind === kind && !each.isRead).length
  const messages = (side: ChatSide) =>
    inbox.unreadChats.filter(chat => chat.side === side).reduce((sum, chat) => sum + chat.count, 0)

  return {
    counter_buyer_message: messages('member'),
    counter_seller_message: messages('store'),
    counter_event_market: messages('event'),
    counter_razur: unread('hub'),
    counter_videdevo: unread('purchase') + unread('sale'),
    counter_videdevo_buyer: unread('purchase'),
    counter_videdevo_seller: unread('sale'),
    counter_update: announcements.filter(({id}) => !inbox.readAnnouncementIds.has(id)).length,
  }
}
