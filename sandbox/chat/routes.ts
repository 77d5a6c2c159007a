/*
 * Serves the chat between buyers and stores, and the announcements of the marketplace. The
 * handlers read and check the request, find the conversation or event in the state, and leave the
 * layout of the answer to the views. Where a request names both sides, `ownParties` first makes
 * sure that the caller is one of them. The code after a check counts on `refuse` not returning.
 */
import {createArea, type Call} from '../frame/area.ts'
import {ok, refuse} from '../frame/envelope.ts'
import {pageOf} from '../frame/paging.ts'
import {oneOf, readMultipart, readQuery} from '../frame/read.ts'
import {requireMember} from '../frame/session.ts'
import {findItem} from '../orders/model.ts'
import {storeOf} from '../seller-store/ownership.ts'
import {conversationsOf, findConversation} from './conversations.ts'
import {deliver, letStoreAnswer} from './delivery.ts'
import {memberIdOn, type MarketEvent, type Parties} from './model.ts'
import {conversationRow, eventRow, messageRow, partiesRecord, rowIdOf} from './views.ts'

const SIDES = ['member', 'store'] as const
/**
 * The same text serves for an unknown conversation, for one between other members, and for a side
 * that isn't the caller's.
 */
const NO_CONVERSATION = 'Percakapan tidak ditemukan'

export const chatRoutes = createArea()

chatRoutes.get('/marketplace/chat/listmobile', c => {
  const member = requireMember(c)
  const query = readQuery(c, ['page', 'limit', 'type', 'chat_type'])
  const side = oneOf(query, 'type', SIDES)
  // Called for its check alone; the value isn't used. The event list below does the same.
  oneOf(query, 'chat_type', ['chat'])
  const page = pageOf(conversationsOf(c.var.state, member.id, side), query)
  return ok(
    c,
    page.map(conversation => conversationRow(c, conversation, side)),
  )
})

chatRoutes.get('/marketplace/chat/indexmob', c => {
  const query = readQuery(c, ['page', 'limit', 'memberid', 'receiverid'])
  const parties = ownParties(c, query.memberid, query.receiverid)
  // Messages are stored oldest first, but page 1 must hold the latest. `reverse` works in place,
  // so it gets a copy; otherwise each request would turn the stored order around. Two members who
  // haven't talked yet get an empty list, not a refusal.
  const newestFirst = [...(findConversation(c.var.state, parties)?.messages ?? [])].reverse()
  return ok(
    c,
    pageOf(newestFirst, query).map(message => messageRow(c, parties, message)),
  )
})

chatRoutes.get('/marketplace/chat/detail', c => {
  const query = readQuery(c, ['sender', 'receiver'])
  const parties = ownParties(c, query.sender, query.receiver)
  const record = partiesRecord(c, parties)
  // The query names the buyer as sender and the owner as receiver, whoever asks. For the owner,
  // `receiver_code` is therefore swapped for the code of the sender.
  const isBuyer = requireMember(c).id === parties.buyerId
  return ok(c, {...record, receiver_code: isBuyer ? record.receiver_code : record.sender_code})
})

chatRoutes.post('/marketplace/chat/add', c => {
  const {state} = c.var
  const form = readMultipart(
    c,
    ['memberid', 'storeid', 'title', 'content', 'type'],
    ['transactionid', 'productid'],
  )
  const parties = ownParties(c, form.memberid, form.storeid)
  const side = oneOf(form, 'type', SIDES)
  const {content: text, productid: productId, transactionid: orderItemId} = form

  // `ownParties` lets both sides through, so this check is what keeps a buyer from writing as the
  // store with the type "store".
  if (memberIdOn(side, parties) !== requireMember(c).id) refuse(NO_CONVERSATION)
  if (text === '') refuse('Pesan tidak boleh kosong')
  if (productId !== undefined && !state.catalogue.products.has(productId))
    refuse('Produk tidak ditemukan')
  // Despite its name, `transactionid` is the id of an item in an order. If it is unknown, the left
  // side is undefined and differs from the buyer's id, so one comparison refuses both unknown
  // items and those of another buyer.
  if (orderItemId !== undefined && findItem(state, orderItemId)?.order.buyerId !== parties.buyerId)
    refuse('Pesanan tidak ditemukan')

  // Runs for messages from the store too. The scheduled callback then finds the store's own
  // message last and does nothing.
  letStoreAnswer(state, deliver(state, parties, {side, text, productId, orderItemId}))
  return ok(c)
})

chatRoutes.post('/marketplace/chat/read', c => {
  const member = requireMember(c)
  const form = readMultipart(c, ['id', 'type'])
  const type = oneOf(form, 'type', [...SIDES, 'event'])

  if (type === 'event') {
    // The id is compared with `rowIdOf(event)` here, while the two event routes below compare
    // `event.id`. Deleting a member who isn't in the set does nothing, so reading twice is fine.
    eventWhere(c, event => rowIdOf(event) === form.id).unreadBy.delete(member.id)
  } else {
    // Searching the caller's own conversations on this side means that the id of somebody else's
    // is refused as not found. The other side's unread count stays as it is.
    const own = conversationsOf(c.var.state, member.id, type)
    const conversation = own.find(({id}) => id === form.id) ?? refuse(NO_CONVERSATION)
    conversation.unread[type] = 0
  }
  return ok(c)
})

chatRoutes.get('/marketplace/event', c => {
  const member = requireMember(c)
  const query = readQuery(c, ['page', 'limit', 'type', 'chat_type'])
  oneOf(query, 'type', ['event'])
  oneOf(query, 'chat_type', ['event'])
  return ok(
    c,
    pageOf(c.var.state.chat.events, query).map(event => eventRow(c, event, member.id)),
  )
})

// The app calls this when the push message of a new event arrives. The event then counts as unread.
chatRoutes.get('/marketplace/event/eventnew', c => {
  const member = requireMember(c)
  const query = readQuery(c, ['id', 'type'])
  oneOf(query, 'type', ['event-market'])
  eventWhere(c, event => event.id === query.id).unreadBy.add(member.id)
  return ok(c)
})

chatRoutes.post('/marketplace/event/click', c => {
  const member = requireMember(c)
  const {id} = readMultipart(c, ['id'])
  const {clicks} = eventWhere(c, event => event.id === id)
  // `clicks` is the map in the state itself, so this is kept. A first click counts from 0 and
  // stores 1.
  clicks.set(member.id, (clicks.get(member.id) ?? 0) + 1)
  return ok(c)
})

/**
 * The two sides of a conversation, as named in the request. Refuses the request unless the caller
 * is one of them and `ownerId` has a store.
 */
function ownParties(c: Call, buyerId: string, ownerId: string): Parties {
  const {state} = c.var
  const isOwn = [buyerId, ownerId].includes(requireMember(c).id)
  // Both ids are member ids, and both members must exist. `ownerId` must also belong to the owner
  // of a store, open or closed.
  const [buyer, owner] = [buyerId, ownerId].map(id =>
    state.account.members.find(member => member.id === id),
  )
  if (!isOwn || !buyer || !owner || !storeOf(state, owner)) refuse(NO_CONVERSATION)
  return {buyerId, ownerId}
}

const eventWhere = (c: Call, isWanted: (event: MarketEvent) => boolean) =>
  c.var.state.chat.events.find(isWanted) ?? refuse('Event tidak ditemukan')
