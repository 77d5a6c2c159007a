import {createInbox, type Inbox} from './inbox.ts'
import {seedAnnouncements, seedInboxes} from './seed.ts'

export function createNotificationsState() {
  const inboxes = seedInboxes()

  return {
    announcements: seedAnnouncements(),
    /** New ids follow this one. It is higher than any seeded id. */
    lastId: 1000,
    of(memberId: string): Inbox {
      const inbox = inboxes.get(memberId) ?? createInbox()
      inboxes.set(memberId, inbox)
      return inbox
    },
  }
}
