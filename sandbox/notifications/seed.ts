/*
 * Supplies the notices and announcements a new sandbox starts with. `fromHub` turns an age in
 * minutes into a `Notification` that counts as read, and spreading its result into a new object
 * overrides single fields. Ids stay below 1000, since the state hands out new ids from there on.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {minutesAgo} from '../frame/formats.ts'
import {HUB_DEEDS, type HubDeed} from './hubDeeds.ts'
import {createInbox, type Announcement, type Notification} from './inbox.ts'

const {buyer, seller, newcomer} = demoAccounts
/**
 * Ages are counted in minutes, the unit of `minutesAgo`: `DAY + HOUR` is 1440 + 60 = 1500 minutes.
 */
const HOUR = 60
const DAY = 24 * HOUR

/** The notices of the hub, one of each kind. Those of orders are seeded with the orders. */
export function seedInboxes() {
  const buyers = [
    {...fromHub(1, 25, seller.name, 'comment', '1'), isRead: false},
    fromHub(2, 50, seller.name, 'follow', seller.id),
    fromHub(101, 5 * HOUR, newcomer.name, 'reaction', '1'),
    fromHub(102, DAY + HOUR, seller.name, 'mention', '2'),
    fromHub(103, 3 * DAY, 'Admin', 'pending', '3'),
    fromHub(104, 6 * DAY, 'Admin', 'rejected', '4'),
    {...fromHub(105, 9 * DAY, 'Admin', 'deleted', '5'), reason: 'promosi di luar Nuvexa'},
  ]
  const sellers = [{...fromHub(31, 13 * HOUR, buyer.name, 'follow', buyer.id), isRead: false}]

  // The buyer has already read announcement 901, which leaves 902 as the unread one. The newcomer
  // gets no entry here: `of` in the state creates that inbox when it is first asked for.
  return new Map([
    [buyer.id, createInbox({notifications: buyers, readAnnouncementIds: new Set(['901'])})],
    [seller.id, createInbox({notifications: sellers})],
  ])
}

const fromHub = (
  id: number,
  ageMinutes: number,
  sender: string,
  type: HubDeed,
  targetId: string,
): Notification => ({
  id: String(id),
  kind: 'hub',
  sender,
  text: HUB_DEEDS[type],
  target: {type, id: targetId},
  created: minutesAgo(ageMinutes),
  isRead: true,
})

/** No announcement has the id of a notification, since one endpoint marks both kinds as read. */
export const seedAnnouncements = (): Announcement[] => [
  {
    id: '902',
    title: 'Proses Kilat kini hadir',
    text: 'Pesanan bertanda Proses Kilat dikirim penjual dalam 10 menit.',
    created: minutesAgo(5 * HOUR),
  },
  {
    id: '901',
    title: 'Jaga kerahasiaan PIN kamu',
    text: 'Nuvexa tidak pernah meminta PIN atau kata sandi lewat chat; abaikan siapa pun yang memintanya.',
    created: minutesAgo(3 * DAY),
  },
]
