/*
 * Serves the complaint chat to the app. A request that names a case goes through `ownCase` or
 * `openCase`, which find the complaint and derive the caller's side from the session; the
 * functions of `cases.ts` then change it, and those of `views.ts` shape the answer. `refuse` never
 * returns, so the code after a check can rely on it. Checks come before changes, which means that
 * a refused request leaves the complaint as it was.
 */
import {createArea, type Call} from '../../frame/area.ts'
import {ok, refuse} from '../../frame/envelope.ts'
import {pageOf} from '../../frame/paging.ts'
import {oneOf, readMultipart, readMultipartWithFiles, readQuery} from '../../frame/read.ts'
import {requireMember} from '../../frame/session.ts'
import {storeRating} from '../../product/reviews.ts'
import {STATUS, type Side} from '../model.ts'
import {announce} from '../notices.ts'
import {requireSale, sideOf, storeOfSale} from '../parties.ts'
import {closeComplaint, inviteAdmin, markRead, openComplaint, say} from './cases.ts'
import type {Complaint} from './model.ts'
import {letAdminJoin, letStoreAnswer} from './playedSides.ts'
import {keepProof} from './proofs.ts'
import {complaintRecord, complaintsOf, messageRecord} from './views.ts'

const SIDES = ['member', 'store'] as const

export const complaintRoutes = createArea()

complaintRoutes.get('/resolusi', c => {
  const query = readQuery(c, ['page', 'limit', 'type', 'memberid'])
  // This refusal has HTTP status 400, while those about the complaint itself use the default.
  if (query.memberid !== requireMember(c).id) refuse('Field "memberid" is not your own', 400)
  return list(c, query)
})

complaintRoutes.get('/marketplace/chat/listmobile', async (c, next) => {
  // Other kinds of chat share this path, so their requests are passed on to the next handler.
  if (c.req.query('chat_type') !== 'moderation') return next()
  return list(c, readQuery(c, ['page', 'limit', 'type', 'chat_type']))
})

complaintRoutes.post('/resolusi/addresolusi', c => {
  const {state} = c.var
  const member = requireMember(c)
  const {transactionid, reason} = readMultipart(c, ['transactionid', 'reason'])
  const sale = requireSale(state, transactionid, member.id, 'member')
  // This also stops a second complaint while one is open, because `openComplaint` moves the item
  // from "sent" to "complained".
  if (sale.item.status !== STATUS.sent) refuse('Hanya pesanan yang dikirim yang dapat dikomplain')
  if (reason === '') refuse('Alasan komplain wajib diisi')

  const complaint = openComplaint(state, sale, reason)
  announce(state, sale, 'store')
  // Has to follow `openComplaint`, which writes the reason as the first message: that unread
  // message is what the store answers.
  letStoreAnswer(state, complaint)
  return ok(c, [complaintRecord(c, complaint)], 'Sukses menambah komplain')
})

complaintRoutes.get('/resolusi/detail', c => {
  const {state} = c.var
  const {complaint} = ownCase(c, aboutItem(readQuery(c, ['transactionid'])))
  // The rating is added here alone; the lists use the plain record.
  const store_rating = storeRating(state, storeOfSale(state, complaint))
  return ok(c, [{...complaintRecord(c, complaint), store_rating}])
})

complaintRoutes.get('/resolusi/all', c => {
  const {complaint} = ownCase(c, aboutItem(readQuery(c, ['transactionid'])))
  const rows = complaint.messages.map(message => messageRecord(c, complaint, message))
  return ok(c, rows)
})

complaintRoutes.post('/resolusi/add', c => {
  const {state} = c.var
  const form = readMultipartWithFiles(c, ['transactionid', 'reason', 'content'], ['image'])
  const {complaint, side} = openCase(c, aboutItem(form))
  // Either a text or a proof is enough. An empty message is refused before `keepProof` stores
  // anything.
  if (form.content === '' && !form.image) refuse('Pesan tidak boleh kosong')

  const proof = form.image && keepProof(state, form.image)
  const message = say(state, complaint, {author: side, text: form.content, proof})
  // A message of the store needs no answer from the store, so only the buyer's messages queue one.
  if (side === 'member') letStoreAnswer(state, complaint)
  // The other routes call the proof `resolusi_image`, but this answer calls it `image`.
  const {resolusi_image: image, ...record} = messageRecord(c, complaint, message)
  return ok(c, [{...record, image}])
})

// The token decides which side has read the chat, whatever `type` says.
complaintRoutes.post('/resolusi/read', c => {
  const form = readMultipart(c, ['id', 'type'])
  // The value isn't used afterwards, but a type outside `SIDES` doesn't pass.
  oneOf(form, 'type', SIDES)
  // `ownCase` instead of `openCase`, so that the messages of a closed complaint, such as its
  // closing line, can still be marked as read.
  const {complaint, side} = ownCase(c, withId(form))
  markRead(complaint, side)
  return ok(c)
})

complaintRoutes.post('/resolusi/invite', c => {
  const {state} = c.var
  const {complaint, side} = openCase(c, aboutItem(readMultipart(c, ['transactionid'])))
  if (complaint.isAdminInvited) refuse('Admin sudah diundang')
  // Sets the flag that the check above looks at. The admin joins later, so without it a second
  // invitation in between would bring a second greeting.
  inviteAdmin(state, complaint, side)
  letAdminJoin(state, complaint)
  return ok(c, null, 'Sukses invite admin')
})

complaintRoutes.post('/resolusi/close', c => {
  const {state} = c.var
  const form = readMultipart(c, ['id', 'type'], ['status'])
  oneOf(form, 'type', SIDES)
  // A complaint that has ended is refused here, so `closeComplaint` can't complete the item a
  // second time. The app may send the id of a message; complaints and messages draw their ids from
  // one counter, which keeps the two apart.
  const {complaint, side} = openCase(c, withId(form))
  // Closing pays the store, so the store can't do it for itself.
  if (side !== 'member') refuse('Hanya pembeli yang dapat menutup moderasi')
  closeComplaint(state, complaint)
  announce(state, complaint, 'store')
  return ok(c, null, 'Sukses tutup moderasi.')
})

function list(c: Call, query: {page: string; limit: string; type: string}) {
  const complaints = complaintsOf(c.var.state, requireMember(c).id, oneOf(query, 'type', SIDES))
  // Records are made after paging, for the rows of the requested page only.
  const rows = pageOf(complaints, query).map(complaint => complaintRecord(c, complaint))
  return ok(c, rows)
}

type IsWanted = (complaint: Complaint) => boolean

/**
 * Returns a test for `ownCase` and `openCase`, which lets the same lookup work by item or by id.
 */
const aboutItem =
  ({transactionid}: {transactionid: string}): IsWanted =>
  ({item}) =>
    item.id === transactionid

/** `id` is the id of the complaint or of one of its messages. */
const withId =
  ({id}: {id: string}): IsWanted =>
  complaint =>
    complaint.id === id || complaint.messages.some(message => message.id === id)

/**
 * The latest complaint that `isWanted` accepts. Only its buyer and its store have access: any other
 * member is refused.
 */
function ownCase(c: Call, isWanted: IsWanted): {complaint: Complaint; side: Side} {
  const member = requireMember(c)
  // New complaints are added at the end, so the last match is the newest. For an item with the
  // cases "KMP102101" and "KMP102101-2", that is the second.
  const complaint = c.var.state.orders.complaints.findLast(isWanted)
  const side = complaint && sideOf(c.var.state, complaint, member.id)
  // A missing complaint and one between other members get the same answer, so it doesn't tell
  // whether such a case exists.
  return complaint && side ? {complaint, side} : refuse('Komplain tidak ditemukan')
}

function openCase(c: Call, isWanted: IsWanted) {
  // Access is checked first: a member who has no part in the case hears that it isn't found, not
  // that it is closed.
  const found = ownCase(c, isWanted)
  return found.complaint.isOpen ? found : refuse('Moderasi sudah ditutup')
}
