import {demoAccounts} from '../account/demoAccounts.ts'
import {minutesAgo} from '../frame/formats.ts'
import {createInbox, type Announcement, type Inbox, type Notification} from './inbox.ts'

const {buyer, seller} = demoAccounts

export function createNotificationsState() {
  const inboxes = new Map([
    [buyer.id, buyerInbox()],
    [seller.id, sellerInbox()],
  ])

  return {
    announcements: announcements(),
    /** Above every seeded notification and announcement. */
    lastId: 1000,
    of(memberId: string): Inbox {
      const inbox = inboxes.get(memberId) ?? createInbox()
      inboxes.set(memberId, inbox)
      return inbox
    },
  }
}

const buyerInbox = () =>
  createInbox({
    notifications: [
      fromHub(1, seller.name, 'mengomentari postinganmu', {type: 'comment', id: '1'}),
      {
        ...fromHub(2, seller.name, 'mulai mengikutimu', {type: 'follow', id: seller.id}),
        isRead: true,
      },
    ],
    readAnnouncementIds: new Set(['901']),
  })

const sellerInbox = () =>
  createInbox({
    notifications: [fromHub(31, buyer.name, 'mulai mengikutimu', {type: 'follow', id: buyer.id})],
  })

const fromHub = (
  id: number,
  sender: string,
  deed: string,
  target: Notification['target'],
): Notification => ({
  id: String(id),
  kind: 'hub',
  sender,
  text: `${sender} ${deed}`,
  target,
  created: minutesAgo(id * 25),
  isRead: false,
})

// Their ids are apart from the notifications', since one endpoint marks both read.
const announcements = (): Announcement[] => [
  {
    id: '902',
    title: 'Proses Kilat kini hadir',
    text: 'Pesanan bertanda Proses Kilat dikirim penjual dalam 10 menit.',
    created: minutesAgo(300),
  },
  {
    id: '901',
    title: 'Jaga kerahasiaan PIN kamu',
    text: 'Nuvexa tidak pernah meminta PIN atau kata sandi lewat chat.',
    created: minutesAgo(4000),
  },
]
