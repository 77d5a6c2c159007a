/*
 * Runs the order page inside the whole app against a sandbox server. Tests open a demo order,
 * press what a buyer would press, and then check the screen and the requests that the server
 * received. Faults registered with `sandbox.fail` hold, cut or replace an answer; with `afterWork`
 * the server does the work first, so that only the reply is lost. Many tests therefore count
 * requests: a receipt or review must not be sent twice because its answer went missing.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {
  MEMBER_GTMSTAT,
  MEMBER_TRASACTION_DETAIL,
  MEMBER_TRASACTION_STATUS,
  MP_CHAT_ADD,
  MP_REVIEW_ADD,
  RESOLUSI,
  RESOLUSI_CLOSE,
  STORE_UPDATE_STATUS,
} from '@/core/api/endpoints'
import {aDashboardData, aListReview} from '@/core/member/cells'
import {dashboardTask, getListReviewTask} from '@/core/member/tasks'
import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {analyticsService} from '@/platform/tracking/analyticsService'
import {phone} from '@/testing/doubles/phone'
import {TransactionStatus} from '@/shared/order/records'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {serverTime} from '../../../../sandbox/frame/formats.ts'
import {orderWithCode} from '../../../../sandbox/orders/book.ts'
import {complaintAbout, complaintCodeOf} from '../../../../sandbox/orders/complaints/model.ts'
import {demoOrders, firstItemId} from '../../../../sandbox/orders/seed/demoOrders.ts'
import {noteOrderChange} from '../state'

const sandbox = setUpSandbox()

/**
 * Names both the button on the page and the positive button of its dialog, so pressing it twice
 * asks and then confirms.
 */
const RECEIVE = 'Terima pesanan'

const push = (id_pesanan: string) => perform(() => pushRoute('TrasactionDetail', {id_pesanan}))

/**
 * Waits until the order's code is on the screen. Tests that hold or break the first load use
 * `push` instead, since the code would not appear.
 */
async function open(orderId: string) {
  await push(orderId)
  await screen.findByText(orderId)
}

/** Presses the last button of each name, which belongs to the dialog that is open. */
async function press(...names: (string | RegExp)[]) {
  for (const name of names) {
    const buttons = await screen.findAllByRole('button', {name})
    await fireEvent.press(buttons.reduce((_, later) => later))
  }
}

/**
 * The bodies in the order of sending, so a test can check both what was sent and how often.
 */
const bodiesTo = (path: string) => sandbox.requestsTo(path).map(({body}) => body)

/**
 * Returns the sandbox's own record, not a copy of the page's data: tests change it to alter what
 * the server will answer next.
 */
function orderOf(code: string) {
  const order = orderWithCode(sandbox.state, code)
  if (!order) throw new Error(`The sandbox has no order ${code}`)
  return order
}

beforeEach(() => renderApp({as: 'buyer'}))

describe('a page keeps to its own order', () => {
  test('when the answer for another comes late', async () => {
    // Holds the detail of one order only, so the other can load and be shown before this answer
    // arrives.
    const late = sandbox.fail({
      path: MEMBER_TRASACTION_DETAIL,
      query: {id: demoOrders.withCodes},
      hold: true,
    })
    await push(demoOrders.withCodes)
    await pressBackKey()
    await open(demoOrders.sent)
    late.release()
    await answersDrawn(sandbox)

    await press(RECEIVE, RECEIVE)
    await screen.findByText('Review')
    // The receipt must carry the item of the order on the screen, not that of the late answer.
    expect(bodiesTo(STORE_UPDATE_STATUS)).toEqual([
      {transactionid: firstItemId(demoOrders.sent), status: '4'},
    ])
  })

  // This text belongs to the cancelled order. Finding it after the return would mean that the
  // lower page had taken over the upper one's data.
  test('when another was opened above it and closed', async () => {
    await open(demoOrders.sent)
    await open(demoOrders.cancelled)
    await pressBackKey()

    await screen.findByText(demoOrders.sent)
    expect(screen.queryByText('Detail Pembatalan')).toBeNull()
  })

  // Three ways for a reload to bring nothing usable: no answer, a refusal, and a success with an
  // empty list. The page has to keep the order it already shows in all three.
  test.each([
    ['is cut off', {cut: true}],
    ['is refused', {body: {status: false, message: 'Sibuk'}}],
    ['brings no order', {body: {status: true, data: []}}],
  ])('when the reload after a change %s', async (_, fault) => {
    // Opened before the fault is set, so that the fault hits the reload and not the first load.
    await open(demoOrders.sent)
    sandbox.fail({path: MEMBER_TRASACTION_DETAIL, ...fault})
    await press(RECEIVE, RECEIVE)
    await screen.findByText('Pesanan Selesai')
    await answersDrawn(sandbox)

    expect(screen.getByText(demoOrders.sent)).toBeOnTheScreen()
  })
})

test('an order that is opening shows, although news about another came first', async () => {
  // Both faults match the same path. The one registered last takes the first request and is then
  // used up by `times: 1`, which leaves the reload to `later`.
  const later = sandbox.fail({path: MEMBER_TRASACTION_DETAIL, hold: true})
  const first = sandbox.fail({path: MEMBER_TRASACTION_DETAIL, hold: true, times: 1})
  await push(demoOrders.sent)
  // The opening load must have left before the news comes, or the two faults would meet the wrong
  // requests.
  await waitFor(() => expect(sandbox.requestsTo(MEMBER_TRASACTION_DETAIL)).toHaveLength(1))
  await perform(() => noteOrderChange())
  // The reload is still held here, so the order can appear only if the older answer is accepted.
  first.release()
  await screen.findByText(demoOrders.sent)
  later.release()
})

// The detail fails once and the timeline fails throughout, so the retry has to succeed with the
// detail alone.
test('an order that fails to load can be asked for again, and needs no timeline', async () => {
  sandbox.fail({path: MEMBER_TRASACTION_DETAIL, status: 500, times: 1})
  sandbox.fail({path: MEMBER_TRASACTION_STATUS, cut: true})
  await push(demoOrders.sent)
  await press('Coba Lagi')

  await screen.findByText(demoOrders.sent)
})

test('a payment is reported once however the loads overlap, and without the codes', async () => {
  const logEvent = jest.spyOn(analyticsService, 'logEvent')
  const order = orderOf(demoOrders.withCodes)
  // Makes the server present the order as paid but not yet reported, which is what `trackPayment`
  // looks for.
  order.isReported = false
  // While this is held, the server has not marked the order, so a second load brings it unmarked
  // again.
  const marking = sandbox.fail({path: MEMBER_GTMSTAT, hold: true})
  await open(order.code)
  // Returning to the app starts the second load.
  await perform(() => phone.setAppState('active'))
  // Index 1 is that second load. It must be answered before the marking is released, or the two
  // would not overlap.
  await waitFor(() => expect(sandbox.requestsTo(MEMBER_TRASACTION_DETAIL)[1]?.status).toBe(200))
  marking.release()
  await answersDrawn(sandbox)

  // Accepts the event name with or without one character between the words.
  const reports = logEvent.mock.calls.filter(([name]) => /payment.?complete/i.test(name))
  expect(bodiesTo(MEMBER_GTMSTAT)).toEqual([{id: order.code}])
  expect(reports.map(([, params]) => params)).toMatchObject([
    {id_pesanan: order.code, value: expect.any(Number), first_transaction: 'no', voucher_code: ''},
  ])
  expect(JSON.stringify(reports)).not.toContain(order.items[0]?.codes[0])
})

test('a receipt is sent once, and one whose reply is lost shows as the server has it', async () => {
  await open(demoOrders.sent)
  // The receipt succeeds on the server, but its reply is first held and then cut.
  const slow = sandbox.fail({path: STORE_UPDATE_STATUS, hold: true, cut: true, afterWork: true})
  // The third press lands while the receipt is under way and must not bring the dialog back, whose
  // heading is "Informasi".
  await press(RECEIVE, RECEIVE, RECEIVE)
  expect(screen.queryByText('Informasi')).toBeNull()
  slow.release()

  // The reload shows the item as done, so the buyer is spared the message that the outcome is
  // uncertain.
  await screen.findByText('Review')
  expect(screen.queryByText(/belum dapat dipastikan/)).toBeNull()
  expect(bodiesTo(STORE_UPDATE_STATUS)).toHaveLength(1)
})

test('after a lost receipt and a lost reload, the next press asks before it pays', async () => {
  await open(demoOrders.sent)
  // With the reply, the detail and the timeline all lost, the app cannot know that the store was
  // paid and has to say so.
  sandbox.fail({path: STORE_UPDATE_STATUS, cut: true, afterWork: true})
  sandbox.fail({path: MEMBER_TRASACTION_DETAIL, cut: true})
  sandbox.fail({path: MEMBER_TRASACTION_STATUS, cut: true})
  await press(RECEIVE, RECEIVE)
  await screen.findByText(/belum dapat dipastikan/)
  await answersDrawn(sandbox)

  sandbox.clearFaults()
  await pauseBeforeNextPress()
  await press(RECEIVE, RECEIVE)
  await screen.findByText('Review')
  await screen.findByText('Pesanan Selesai')
  // Still one request: the second confirmation found out that the first had worked instead of
  // paying again.
  expect(bodiesTo(STORE_UPDATE_STATUS)).toHaveLength(1)
})

// The timeline is held and not released, so the reason for the refusal has to show without it.
test('a refused receipt says why, and waits for no timeline', async () => {
  await open(demoOrders.sent)
  sandbox.fail({path: STORE_UPDATE_STATUS, body: {status: false, message: 'Ditolak'}})
  sandbox.fail({path: MEMBER_TRASACTION_STATUS, hold: true})
  await press(RECEIVE, RECEIVE)
  await screen.findByText('Ditolak')
})

// The last contact button belongs to the item at index 1, so the chat message has to carry that
// item's id and not the first one's.
test('the actions of an item are its own, among several', async () => {
  const {code, items} = orderOf(demoOrders.severalItems)
  await open(code)
  await press('Hubungi Penjual')

  await routeOpens('ChatDetail', {type: 'member', lastMessage: 'member'})
  // The attached order must be visible in the chat before the message goes out.
  await screen.findByText(code)
  await press('Siap kak.', 'Kirim')
  await waitFor(() => expect(bodiesTo(MP_CHAT_ADD)).toMatchObject([{transactionid: items[1]?.id}]))
})

// The order has three codes. "Salin" matches the whole name, so it skips "Salin semua", and
// `press` takes the last match, which copies the third code.
test('codes are copied one by one, or all with blank lines between them', async () => {
  const codes = orderOf(demoOrders.withCodes).items[0]?.codes ?? []
  await open(demoOrders.withCodes)
  await press(/Lihat Voucher/, 'Salin semua')
  await screen.findByText('Voucher tersalin.')
  expect(phone.clipboard).toBe(`${codes[0]}\n\n${codes[1]}\n\n${codes[2]}`)

  await press('Salin')
  await waitFor(() => expect(phone.clipboard).toBe(codes[2]))
})

test('a review that fails keeps its words and stars', async () => {
  await open(demoOrders.toReview)
  await press('Review')
  await fireEvent.press(screen.getByLabelText('2 bintang'))
  await fireEvent.changeText(screen.getByPlaceholderText('Masukkan review'), 'Lambat')
  // Cut without `afterWork`: the review did not arrive, and the buyer needs the draft to send it
  // again.
  sandbox.fail({path: MP_REVIEW_ADD, cut: true})
  await press('Kirim')
  await screen.findByText(/belum dapat dipastikan/)
  expect(screen.getByDisplayValue('Lambat')).toBeOnTheScreen()
  expect(screen.getByLabelText('2 bintang')).toBeChecked()
})

test('a review that is refused after its sheet was closed is there when it opens again', async () => {
  await open(demoOrders.toReview)
  await press('Review')
  await fireEvent.press(screen.getByLabelText('2 bintang'))
  await fireEvent.changeText(screen.getByPlaceholderText('Masukkan review'), 'Lambat')
  const body = {status: false, message: 'Ulasan ditolak'}
  const slow = sandbox.fail({path: MP_REVIEW_ADD, hold: true, body})
  void press('Kirim')
  // Waits for the request to reach the server, so that the sheet is closed during the sending and
  // not before it.
  await waitFor(() => expect(bodiesTo(MP_REVIEW_ADD)).toHaveLength(1))
  await press('Tutup')
  slow.release()
  await screen.findByText('Ulasan ditolak')

  // Opening again mounts a new sheet, so the words and stars can come only from the cell.
  await press('Review')
  expect(screen.getByDisplayValue('Lambat')).toBeOnTheScreen()
  expect(screen.getByLabelText('2 bintang')).toBeChecked()
})

// The server has the review, but the reply and the reload are both lost. The buyer then changes
// "Lambat" to "Cepat" and either sends again or returns to the app. Both ways must reveal that the
// first review arrived, and the changed one must not be sent.
test.each([
  ['the corrected one is sent', () => press('Kirim')],
  ['the member returns to the app', () => perform(() => phone.setAppState('active'))],
])('a review without an answer is said to have arrived once %s', async (_, goOn) => {
  await open(demoOrders.toReview)
  await press('Review')
  await fireEvent.changeText(screen.getByPlaceholderText('Masukkan review'), 'Lambat')
  sandbox.fail({path: MP_REVIEW_ADD, cut: true, afterWork: true})
  sandbox.fail({path: MEMBER_TRASACTION_DETAIL, cut: true})
  await press('Kirim')
  await screen.findByText(/belum dapat dipastikan/)
  await answersDrawn(sandbox)
  sandbox.clearFaults()

  await fireEvent.changeText(screen.getByDisplayValue('Lambat'), 'Cepat')
  await pauseBeforeNextPress()
  await goOn()
  await screen.findByText('Ulasanmu yang sebelumnya sudah terkirim.')
  expect(bodiesTo(MP_REVIEW_ADD)).toHaveLength(1)
})

// The server stores the review in all three cases, even where it then answers with a refusal. The
// heading of the sheet and the button on the page are both "Review", so finding neither means that
// both are gone.
test.each([{body: {status: true}}, {cut: true}, {body: {status: false}}])(
  'a review that has arrived is over, also when its answer is %j',
  async answer => {
    await open(demoOrders.toReview)
    await press('Review')
    await fireEvent.changeText(screen.getByPlaceholderText('Masukkan review'), 'Cepat')
    sandbox.fail({path: MP_REVIEW_ADD, afterWork: true, ...answer})
    await press('Kirim')
    await waitFor(() => expect(screen.queryByText('Review')).toBeNull())
    expect(screen.queryByText(/belum dapat dipastikan/)).toBeNull()
  },
)

describe('a Proses Kilat item', () => {
  test('cannot be cancelled while its store has time left', async () => {
    await open(demoOrders.kilatRunning)
    await press('Batalkan Pesanan')

    await screen.findByText(/setelah batas waktu proses pesanan berakhir/)
    // The countdown is running, so the chip with the automatic deadline must stay hidden.
    expect(screen.queryByText('Batal Otomatis:')).toBeNull()
  })

  test('says when it is cancelled by itself as soon as its ten minutes are over', async () => {
    const paid = orderOf(demoOrders.kilatRunning).items[0]?.history.at(-1)
    // Moves the latest history entry to 9 minutes and 57 seconds ago, which leaves 3 seconds of
    // the ten minutes.
    if (paid) paid.at = serverTime(Date.now() - 10 * 60_000 + 3000)
    await open(demoOrders.kilatRunning)
    // The limit of 5 seconds covers those 3, which the default wait would not.
    await screen.findByText('Batal Otomatis:', {}, {timeout: 5000})
  })

  // Going back after a cancellation leads to the history first. Above the history that is the page
  // already there, and one more step leads to the marketplace. Above the wishlist the history
  // comes in between, and the wishlist follows.
  test.each([
    ['Trasaction', 'Marketplace'],
    ['Wishlist', 'Wishlist'],
  ] as const)('opened above %s is followed by a fresh history, then %s', async (below, next) => {
    await perform(() => openRoute(below))
    await open(demoOrders.kilatLate)
    // The first press opens the dialog, the second confirms in it, and the third opens the details
    // of the finished cancellation.
    await press('Batalkan Pesanan', 'Batalkan Pesanan', 'Detail Pembatalan')
    await screen.findByText(/Dibatalkan oleh pembeli/)
    await press('Tutup')

    await pressBackKey()
    await routeOpens('Trasaction')
    await pressBackKey()
    await routeOpens(next)
  })
})

/** Closes the case without completing its item. Some servers leave that to the app. */
function closeCaseAlone() {
  // Changes the sandbox only. The page on the screen still shows the complaint as open until it
  // asks the server.
  const complaint = complaintAbout(sandbox.state, firstItemId(demoOrders.complaintOpen))
  if (complaint) complaint.isOpen = false
}

describe('closing a complaint', () => {
  beforeEach(() => open(demoOrders.complaintOpen))

  // Completing the item pays the store, so that request may leave only after the close has been
  // answered.
  test('completes the item only after the close, and its result outlasts the button', async () => {
    const slow = sandbox.fail({path: RESOLUSI_CLOSE, hold: true})
    // The server refuses, since closing the case has already completed the item.
    sandbox.fail({path: STORE_UPDATE_STATUS, body: {status: false, message: 'Tidak berubah'}})
    await press('Tutup Moderasi', 'Ya')
    await waitFor(() => expect(bodiesTo(RESOLUSI_CLOSE)).toHaveLength(1))
    expect(bodiesTo(STORE_UPDATE_STATUS)).toEqual([])
    slow.release()
    await answersDrawn(sandbox)

    expect(bodiesTo(STORE_UPDATE_STATUS)).toEqual([
      {transactionid: firstItemId(demoOrders.complaintOpen), status: '4'},
    ])
    await screen.findByText('Beli Lagi')
    // The refusal of the second request is expected here and must not reach the buyer.
    expect(screen.queryByText('Tidak berubah')).toBeNull()
    // The result dialog is still open although the item is done and the moderation buttons have
    // gone.
    await fireEvent.press(screen.getByText('Kembali'))
    expect(screen.queryByText('Kembali')).toBeNull()
  })

  // In neither case is it established that the complaint was closed, so the item must not be
  // completed.
  test.each([
    ['is refused', {body: {status: false, message: 'X'}}, 'X'],
    ['gets no answer', {cut: true}, /belum diketahui/],
  ])('releases no money when it %s', async (_, fault, message) => {
    sandbox.fail({path: RESOLUSI_CLOSE, ...fault})
    await press('Tutup Moderasi', 'Ya')
    await screen.findByText(message)
    await answersDrawn(sandbox)

    expect(bodiesTo(STORE_UPDATE_STATUS)).toEqual([])
  })

  // The close gets no reply, so the list of complaints is the app's way to learn that this one has
  // ended.
  test('whose answer is lost still completes the item, once the list shows it closed', async () => {
    closeCaseAlone()
    const itemId = firstItemId(demoOrders.complaintOpen)
    const code = `#${complaintCodeOf(itemId)}`
    const closed = {transaction_detail_id: itemId, code, status_code: '2'}
    sandbox.fail({path: RESOLUSI, body: {status: true, data: [closed]}})
    sandbox.fail({path: RESOLUSI_CLOSE, cut: true})
    await press('Tutup Moderasi', 'Ya')
    await screen.findByText('Beli Lagi')
  })

  // The server says that the complaint was closed before. The item was left uncompleted, so the
  // app still has to do that.
  test('that was closed on another device completes the item', async () => {
    closeCaseAlone()
    await press('Tutup Moderasi', 'Ya')
    await screen.findByText('Moderasi sudah ditutup')
    await screen.findByText('Beli Lagi')
  })

  // A closed complaint alone is not enough to complete an item. Here its status has changed as
  // well, to cancelled or back to sent, and the page must show that status and send nothing.
  test.each([
    {now: TransactionStatus.cancelled, shows: 'Detail Pembatalan', fault: {body: {status: false}}},
    {now: TransactionStatus.sent, shows: RECEIVE, fault: {cut: true}},
  ])('that the store had ended meanwhile pays no store: %j', async ({now, shows, fault}) => {
    closeCaseAlone()
    const [item] = orderOf(demoOrders.complaintOpen).items
    // Changed after the page has loaded, so the button to close the complaint is still there to
    // press.
    if (item) item.status = now
    sandbox.fail({path: RESOLUSI_CLOSE, ...fault})
    await press('Tutup Moderasi', 'Ya')
    await screen.findByText(shows)
    await answersDrawn(sandbox)
    expect(bodiesTo(STORE_UPDATE_STATUS)).toEqual([])
  })

  // The other order is on top when the answer arrives, so the result has to appear over a page
  // that did not ask for it.
  test('tells a buyer who has gone on how it ended', async () => {
    const slow = sandbox.fail({path: RESOLUSI_CLOSE, hold: true})
    await press('Tutup Moderasi', 'Ya')
    await push(demoOrders.sent)
    slow.release()
    await screen.findByText('Sukses tutup moderasi.')
  })
})

test('the wallet and the items to review follow a receipt and its review', async () => {
  // Loads both first, because `reloadWalletAndReviews` refreshes only data that is already there.
  await perform(() => Promise.all([runTask(dashboardTask), runTask(getListReviewTask)]))
  await open(demoOrders.sent)
  // Drops all but the digits, so a text such as "1.250" becomes 1250.
  const points = () => Number(readCell(aDashboardData)?.point_text.replace(/\D/g, ''))
  const toReview = () => readCell(aListReview)?.map(row => row.transaction_code)
  const pointsBefore = points()

  await press(RECEIVE, RECEIVE)
  // The receipt puts the order on the list of items to review, and the review takes it off again.
  await waitFor(() => expect(toReview()).toContain(demoOrders.sent))

  await press('Review')
  await fireEvent.changeText(screen.getByPlaceholderText('Masukkan review'), 'Mantap sekali')
  await press('Kirim')
  await waitFor(() => expect(toReview()).not.toContain(demoOrders.sent))
  // The review earns 25 points in the sandbox. Waiting for the sum shows that the dashboard was
  // loaded again.
  await waitFor(() => expect(points()).toBe(pointsBefore + 25))
})
