/*
 * Fills the chat state of a new sandbox with conversations and events whose times count back from
 * the present. Conversations go through `addMessage`, like those of the running sandbox, but
 * without push messages or automatic answers. Stores and orders must be in the state before
 * `seedChat` runs, since it looks up the owners of the stores and an order to refer to.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {rowOf} from '../catalogue/model.ts'
import {products} from '../catalogue/seed/products.ts'
import {INACTIVE_STORE_ID} from '../catalogue/seed/stores.ts'
import {minutesAgo} from '../frame/formats.ts'
import type {State} from '../state.ts'
import {addMessage} from './conversations.ts'
import type {Conversation, Message, Side} from './model.ts'

const {buyer, seller, newcomer} = demoAccounts
/**
 * Ages are in minutes, so a day is 1440, and `3 * DAY - 5` lies five minutes after `3 * DAY`.
 */
const HOUR = 60
const DAY = 24 * HOUR

/**
 * Within a conversation the ages must fall from line to line, because `addMessage` appends without
 * sorting by time.
 */
type Line = [ageMinutes: number, side: Side, text: string, attached?: Partial<Message>]

/**
 * The chat asks about a product on sale that has a picture. If store 1 has none, this is undefined
 * and the message goes without a product.
 */
const discounted = products.find(
  ({storeId, price, listPrice, pictures}) => storeId === '1' && price < listPrice && pictures[0],
)

/** The demo buyer's chat with the demo seller. It is long enough to need a second page. */
const withDemoSeller = (orderItemId?: string): Line[] => [
  [3 * DAY + 30, 'member', 'Halo kak, top up di sini prosesnya berapa lama?'],
  [3 * DAY + 27, 'store', 'Halo kak Budi! Biasanya 5 sampai 15 menit setelah pembayaran.'],
  [3 * DAY + 25, 'member', 'Perlu login akun tidak?'],
  [3 * DAY + 24, 'store', 'Tidak perlu kak, cukup tulis nickname dan ID di catatan pesanan.'],
  [3 * DAY + 20, 'member', 'Oke, saya order sekarang'],
  [3 * DAY - 5, 'member', 'Sudah saya bayar ya kak', {orderItemId}],
  [3 * DAY - 7, 'store', 'Pembayaran sudah masuk, sedang kami proses.'],
  [3 * DAY - 15, 'store', 'Sudah terkirim kak, silakan dicek di dalam game.'],
  [3 * DAY - 35, 'member', 'Sudah masuk, mantap!'],
  [3 * DAY - 38, 'store', 'Jangan lupa konfirmasi pesanan dan beri ulasan ya kak 🙏'],
  [DAY + 50, 'member', 'Kak, akhir pekan tetap buka?'],
  [DAY + 45, 'store', 'Buka tiap hari kak, dari jam 8 pagi sampai jam 11 malam.'],
  [DAY + 44, 'member', 'Sip'],
  [40, 'member', 'Yang ini masih ada stoknya?', {productId: discounted?.id}],
  [36, 'store', 'Masih kak, mumpung sedang diskon.'],
  [30, 'member', 'Kalau beli dua bisa untuk ID yang berbeda?'],
  [12, 'store', 'Bisa kak, tulis saja kedua ID di catatan.'],
  [11, 'store', 'Nanti langsung kami proses ya.'],
]

export function seedChat(state: State) {
  function talk(buyerId: string, storeId: string, lines: Line[], unread = {}) {
    // Stores are given by their own id here, but a conversation needs the member id of the owner.
    const parties = {buyerId, ownerId: rowOf(state.catalogue.stores, storeId).ownerId}
    for (const [age, side, text, attached] of lines) {
      const message = {side, text, created: minutesAgo(age), ...attached}
      const conversation: Conversation = addMessage(state, parties, message)
      // Replaces the count that `addMessage` has just raised. With `{member: 2}`, the buyer ends
      // up with two unread messages, not with all nine that the store wrote. A side that isn't
      // given ends at 0.
      conversation.unread = {member: 0, store: 0, ...unread}
    }
  }

  // Without this order, the message about the payment simply has no order attached.
  const firstOrder = state.orders.book.find(order => order.code === 'INV1001')
  // The talks must stay sorted by their last message, the most recent first: 11 minutes here, 16
  // days for the last one. The reversal below relies on it.
  talk(buyer.id, '1', withDemoSeller(firstOrder?.items[0]?.id), {member: 2})
  talk(newcomer.id, '1', [[3 * HOUR, 'member', 'Kak, bisa bayar pakai pulsa?']], {store: 1})
  talk(buyer.id, '2', [
    [DAY + 10, 'member', 'Pass Musim kapan ada lagi?'],
    [DAY, 'store', 'Besok pagi sudah tersedia lagi kak.'],
  ])
  talk(seller.id, '3', [
    [2 * DAY + 5, 'member', 'Ada harga grosir untuk voucher?'],
    [2 * DAY, 'store', 'Ada kak, mulai dari sepuluh kode.'],
  ])
  talk(buyer.id, '30', [
    [6 * DAY + 9, 'member', 'Vouchernya berlaku sampai kapan?'],
    [6 * DAY, 'store', 'Semua voucher kami berlaku satu tahun sejak tanggal pembelian, kak.'],
  ])
  talk(buyer.id, INACTIVE_STORE_ID, [[16 * DAY, 'member', 'Halo, tokonya masih buka?']])
  // Each new conversation goes to the front of the list. The newest was added first, so it is now
  // at the end, and the list must be reversed.
  state.chat.conversations.reverse()

  // The buyer has yet to read the first event, and has clicked each of the others once. For other
  // members nothing is unread.
  state.chat.events = EVENTS.map(([id, bannerId, age, description], index) => ({
    id,
    bannerId,
    description,
    date: minutesAgo(age),
    unreadBy: new Set(index === 0 ? [buyer.id] : []),
    clicks: new Map(index === 0 ? [] : [[buyer.id, 1]]),
  }))
}

/**
 * Newest first: the event at index 0 is the one that starts as unread, and the event list is paged
 * in this order.
 */
const EVENTS: [id: string, bannerId: string, ageMinutes: number, description: string][] = [
  [
    '71',
    '1',
    2 * HOUR,
    '<p>Sepanjang pekan ini berlian Mobara Arena <b>diskon hingga 40%</b> di toko-toko pilihan.</p>' +
      '<p>Stok terbatas, jadi jangan sampai kehabisan!</p>',
  ],
  [
    '72',
    '9',
    3 * DAY,
    '<div>Pendaftaran Piala Nuvexa sudah dibuka. </div>' +
      '<div>Ajak empat temanmu, dan rebut total hadiah Rp 50.000.000.</div>',
  ],
  [
    '73',
    '5',
    12 * DAY,
    '<p style="text-align: justify;">Cepat &amp; pasti: pesanan bertanda Proses Kilat dikirim penjual dalam 10 menit.</p>\r\n' +
      '<p style="text-align: justify;">Lewat dari itu, kamu boleh membatalkannya.</p>',
  ],
]
