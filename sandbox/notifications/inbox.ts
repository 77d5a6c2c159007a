/** A purchase, a sale, or something that happened in the hub. */
export type NotificationKind = 'purchase' | 'sale' | 'hub'

export type Notification = {
  id: string
  kind: NotificationKind
  sender: string
  text: string
  /** What a press opens: "transaction" and an order code, "comment" and a post id, and so on. */
  target: {type: string; id: string}
  /** Why an admin deleted the post. */
  reason?: string
  created: string
  isRead: boolean
}

export type Announcement = {id: string; title: string; text: string; created: string}

/**
 * One member's notifications. Announcements go to all members, so an inbox only keeps which ones
 * the member has read.
 */
export type Inbox = {
  notifications: Notification[]
  readAnnouncementIds: Set<string>
}

export const createInbox = (contents: Partial<Inbox> = {}): Inbox => ({
  notifications: [],
  readAnnouncementIds: new Set(),
  ...contents,
})

export function countersOf(inbox: Inbox, announcements: Announcement[]) {
  const unread = (kind: NotificationKind) =>
    inbox.notifications.filter(each => each.kind === kind && !each.isRead).length

  return {
    counter_razur: unread('hub'),
    counter_videdevo: unread('purchase') + unread('sale'),
    counter_videdevo_buyer: unread('purchase'),
    counter_videdevo_seller: unread('sale'),
    counter_update: announcements.filter(({id}) => !inbox.readAnnouncementIds.has(id)).length,
  }
}
