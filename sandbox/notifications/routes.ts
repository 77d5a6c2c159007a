/*
 * Lists a member's notifications and the announcements, marks them as read and counts what is
 * unread. Each handler works on the inbox of the signed-in member and changes it in place, so the
 * next request for the counters shows the effect. The read actions are GET requests too, although
 * they change state. Notifications carry their own read flag, while an announcement counts as read
 * once its id is in the inbox.
 */
import {chatCounters} from '../chat/conversations.ts'
import {addressOf, createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {escapeHtml} from '../frame/formats.ts'
import {pageOf} from '../frame/paging.ts'
import {oneOf, readQuery} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {complaintCounters} from '../orders/complaints/views.ts'
import {wishlistOf} from '../product/wishlist.ts'
import {countersOf, type Inbox, type Notification} from './inbox.ts'

/** Where notifications come from: the hub or the marketplace. An empty text asks for both. */
const SOURCES = ['nu-hub', 'nu-market', ''] as const

export const notificationRoutes = createArea()

// All counters are merged into one flat object, so if two sources used the same name, the later
// one would win.
notificationRoutes.get('/store/dashboardmob', c =>
  ok(c, {
    ...countersOf(ownInbox(c), c.var.state.notifications.announcements),
    ...complaintCounters(c.var.state, requireMember(c).id),
    ...chatCounters(c.var.state, requireMember(c).id),
    counter_cart: c.var.state.cart.of(requireMember(c).id).lines.length,
    counter_wishlist: wishlistOf(c.var.state, requireMember(c).id).length,
  }),
)

notificationRoutes.get('/store/dashboard/activity', c => {
  const inbox = ownInbox(c)
  const query = readQuery(c, ['page', 'limit', 'type', 'type_notification'])
  // "All" means everything except sales, and "Store" means sales only. "Store" together with
  // "nu-hub" therefore gives no rows.
  const wantsSales = oneOf(query, 'type', ['All', 'Store']) === 'Store'
  const rows = notificationsFrom(inbox, oneOf(query, 'type_notification', SOURCES)).filter(
    each => (each.kind === 'sale') === wantsSales,
  )
  // Cuts the page after filtering, so rows that were left out don't take up places on it.
  return ok(
    c,
    pageOf(rows, query).map(each => notificationRow(c, each)),
  )
})

notificationRoutes.get('/store/dashboard/activityread', c => {
  const inbox = ownInbox(c)
  const {id} = readQuery(c, ['id'])
  // One address serves both kinds of id. The member's own notifications are searched first, so an
  // announcement is reached only if none of them has that id.
  const notification = inbox.notifications.find(each => each.id === id)
  if (notification) notification.isRead = true
  else if (c.var.state.notifications.announcements.some(each => each.id === id))
    inbox.readAnnouncementIds.add(id)
  else refuse('Notifikasi tidak ditemukan')
  return ok(c)
})

notificationRoutes.get('/store/dashboard/activityreadall', c => {
  const inbox = ownInbox(c)
  const query = readQuery(c, ['type'])
  const source = oneOf(query, 'type', SOURCES)
  // The filter returns the inbox's own objects, not copies, so setting the flag here changes the
  // inbox. Announcements are not touched.
  for (const notification of notificationsFrom(inbox, source)) notification.isRead = true
  return ok(c)
})

notificationRoutes.get('/marketplace/update', c => {
  const inbox = ownInbox(c)
  const page = pageOf(c.var.state.notifications.announcements, readQuery(c, ['page', 'limit']))
  // The same text goes out twice: plain for `description_mobile`, and escaped inside a paragraph
  // for `description`, which is HTML.
  const rows = page.map(({id, title, text, created}) => ({
    id,
    title,
    created,
    description_mobile: text,
    description: `<p>${escapeHtml(text)}</p>`,
    read_status: inbox.readAnnouncementIds.has(id) ? 1 : 0,
  }))
  return ok(c, rows)
})

notificationRoutes.get('/store/dashboard/readupdate', c => {
  // Replaces the whole set with the present ids, so an announcement added later counts as unread.
  ownInbox(c).readAnnouncementIds = new Set(
    c.var.state.notifications.announcements.map(({id}) => id),
  )
  return ok(c)
})

const ownInbox = (c: Call) => c.var.state.notifications.of(requireMember(c).id)

/**
 * Anything that isn't "hub" belongs to the marketplace. For a sale and "nu-market", both
 * comparisons are false, hence equal, and the sale is kept.
 */
const notificationsFrom = (inbox: Inbox, source: (typeof SOURCES)[number]) =>
  inbox.notifications.filter(
    each => source === '' || (each.kind === 'hub') === (source === 'nu-hub'),
  )

function notificationRow(c: Call, notification: Notification) {
  const {id, kind, sender, text, target, created, isRead} = notification
  const row = {
    id,
    created,
    description_mobile: text,
    read_status: isRead ? 1 : 0,
    clickable_type: target.type,
    clickable_id: target.id,
  }
  // Marketplace and hub rows give the sender under different field names, and only hub rows have a
  // picture and a reason.
  if (kind !== 'hub') {
    return {...row, member_name: sender, activity_type: kind === 'sale' ? 'store' : 'general'}
  }
  // A notification holds the sender's name but no id, so the photo is looked up by name. A sender
  // who matches no member gets the default picture.
  const photo = c.var.state.account.members.find(member => member.name === sender)?.photo
  return {
    ...row,
    name_razur: sender,
    pic_profile: addressOf(c, photo ?? '/assets/img/user-pp.png'),
    reason_delete: notification.reason ?? '',
  }
}
