/*
 * Drives the complaint chat through the rendered app against a sandbox server, and checks both
 * what the screen shows and which requests went out. `sandbox.fail` shapes the answers of one
 * path: `hold` keeps them back until `release`, `cut` loses them, `afterWork` lets the server do
 * its work first, and `times` limits how many requests are affected. The order of faults, releases
 * and presses is therefore part of what a test says. Where something has to happen without the
 * app, a test changes `sandbox.state` directly.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {launchCameraAsync, launchImageLibraryAsync} from 'expo-image-picker'

import {
  MEMBER_TRASACTION_DETAIL,
  RESOLUSI,
  RESOLUSI_CHAT,
  RESOLUSI_CHAT_LIST,
  RESOLUSI_CLOSE,
  RESOLUSI_DETAIL,
  RESOLUSI_INVITE,
  RESOLUSI_READ,
} from '@/core/api/endpoints'
import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {aCounterNotification} from '@/shared/notifications/counters'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {openComplaint, say} from '../../../../sandbox/orders/complaints/cases.ts'
import {complaintCodeOf} from '../../../../sandbox/orders/complaints/model.ts'
import {demoComplaints, demoOrders} from '../../../../sandbox/orders/seed/demoOrders.ts'
import {noteOrderChange} from '../state'

const sandbox = setUpSandbox()
const {open: caseA, closed: caseB, againstSeller} = demoComplaints
const REASON = 'Pesanan belum masuk ke akun saya.'
const LAST_OF_A = 'Buktinya sudah kami terima dan sedang kami periksa.'
const FIELD = 'Tuliskan balasan komplain'

/**
 * The code is '1', that of an open case, even for a case that is closed on the server. A test that
 * then finds SELESAI shows that the chat learned it from somewhere other than its route.
 */
const paramsOf = ({itemId, code}: typeof caseA) => ({transaction_id: itemId, name: code, code: '1'})
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const pressIcon = async (label: string) => fireEvent.press(await screen.findByLabelText(label))
const type = (text: string) => fireEvent.changeText(screen.getByLabelText(FIELD), text)
const bodiesTo = (path: string) => sandbox.requestsTo(path).map(request => request.body)
/**
 * Read from the server's state at the time of the call, so a reply sent during the test moves the
 * expected id along.
 */
const lastIdOfA = () =>
  sandbox.state.orders.complaints.find(({code}) => code === caseA.code)?.messages.at(-1)?.id

/**
 * Waits for a message of the case, so that what follows starts from a loaded chat.
 */
async function openCaseA() {
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('ComplaintChat', paramsOf(caseA)))
  await screen.findByText(LAST_OF_A)
}

/**
 * 'Ya' confirms the question that the menu entry raises. The result is not awaited here, so a
 * caller sets its fault on the close first and then checks the outcome itself.
 */
async function closeCase() {
  await pressIcon('Menu')
  await press('Tutup Moderasi')
  await press('Ya')
}

const CLIP = {uri: 'file:///a', width: 9, height: 16, fileName: 'a.mp4', mimeType: 'video/mp4'}
/**
 * Only the size varies between picks. 10 bytes pass, and 21_000_000 is above 20 MB whichever way
 * it is counted, as 20 * 1024 * 1024 is 20_971_520.
 */
const picked = (fileSize: number) => ({canceled: false as const, assets: [{...CLIP, fileSize}]})

async function pickClip() {
  // The result has to be in place before the press that launches the picker, and it serves one
  // launch only.
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce(picked(10))
  await pressIcon('Lampirkan bukti')
  await press('Buka Galeri')
  await screen.findByLabelText('Pratinjau bukti')
}

/**
 * `t_d_id` holds the item's id, not the complaint's code, and it is what ties a push to one chat.
 */
const pushMessage = (itemId: string, body: string) =>
  perform(() => sandbox.push({title: 'Komplain', body, data: {type: 'moderation', t_d_id: itemId}}))

test('a reply and its proof outlast the panel and a refusal, and go out once', async () => {
  await openCaseA()
  await type('Ini videonya')
  await pickClip()
  await press('Alasan dan Bukti Komplain')
  await screen.findByText('Seller')
  await press('Alasan dan Bukti Komplain')

  // The refusal is used up by the first send, so the next one reaches the hold that is set below.
  sandbox.fail({path: RESOLUSI_CHAT, body: {status: false, message: '<p>Penuh</p>'}, times: 1})
  await pressIcon('Kirim')
  await screen.findByText('Penuh')
  await press('OK')

  const slow = sandbox.fail({path: RESOLUSI_CHAT, hold: true})
  void pressIcon('Kirim')
  // The second request must be on its way before the button is pressed again. Otherwise the press
  // would not test a send in progress.
  await waitFor(() => expect(bodiesTo(RESOLUSI_CHAT)).toHaveLength(2))
  await pressIcon('Kirim')
  slow.release()

  await screen.findByText('Ini videonya')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
  expect(screen.queryByLabelText('Pratinjau bukti')).toBeNull()
  const image = {name: 'a.mp4.mp4', type: 'video/mp4'}
  const reply = {transactionid: caseA.itemId, reason: REASON, content: 'Ini videonya', image}
  // Two bodies are the refused send and the held one. The press during the hold added none, and
  // the refusal cost neither the text nor the proof.
  expect(bodiesTo(RESOLUSI_CHAT)).toMatchObject([reply, reply])
})

test('a video that is too large and a refused camera leave the choice open, and a cancelled pick drops the proof', async () => {
  await openCaseA()
  await pickClip()
  jest.mocked(launchCameraAsync).mockResolvedValueOnce(picked(21_000_000))
  await pressIcon('Lampirkan bukti')
  await press('Ambil Gambar')
  await press('Ambil Video')
  await screen.findByText('Video yang dipilih lebih besar dari 20 MB')
  await press('OK')
  // The refused video has not replaced the clip that was picked before.
  expect(screen.getByLabelText('Pratinjau bukti')).toBeTruthy()

  // No result is set for this launch, so it gets the mock's default answer and counts as the
  // cancelled pick that drops the proof.
  await press('Ambil Foto')
  await waitFor(() => expect(screen.queryByLabelText('Pratinjau bukti')).toBeNull())

  jest.mocked(launchCameraAsync).mockRejectedValueOnce(new Error('User rejected permissions'))
  await pressIcon('Lampirkan bukti')
  await press('Ambil Gambar')
  await press('Ambil Foto')
  await screen.findByText(/^Foto atau video tidak dapat diambil/)
  // The choice between photo and video is still open after the error, so the buyer can try again
  // from there.
  expect(screen.getByText('Ambil Video')).toBeTruthy()
})

test('a case that fails to load has nothing of the one before, and cannot close it', async () => {
  await openCaseA()
  await type('Untuk A')
  await pickClip()
  await press('Alasan dan Bukti Komplain')
  await screen.findByText('Seller')

  // With the messages, the detail and the list of cases all failing, the second case has nothing
  // of its own to show. Any content found below would be left over from the first.
  sandbox.fail({path: RESOLUSI_CHAT_LIST, status: 500})
  sandbox.fail({path: RESOLUSI_DETAIL, status: 500})
  sandbox.fail({path: RESOLUSI, status: 500})
  // The screen keys its content on `transaction_id`, so the new id has to drop the reply, the
  // proof and the open panel together.
  await perform(() => openRoute('ComplaintChat', paramsOf(caseB)))
  await screen.findByText('Coba Lagi')
  expect(screen.queryByText(LAST_OF_A)).toBeNull()
  expect(screen.queryByLabelText('Pratinjau bukti')).toBeNull()
  expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('')

  await press('Alasan dan Bukti Komplain')
  await screen.findByText('Coba Lagi')
  // The pattern matches a text that is exactly `Toko`, or one that ends in `/5`, such as `4/5`.
  expect(screen.queryByText(/^Toko$|\/5$/)).toBeNull()
  expect(screen.queryByText(REASON)).toBeNull()

  await closeCase()
  await screen.findByText('Komplain tidak ditemukan')
  // No message of this case has loaded, so there is no newest id to send, and the one of the first
  // case must not go out in its place.
  expect(bodiesTo(RESOLUSI_CLOSE)).toEqual([{id: '', type: 'member'}])
  expect(screen.getByText('DALAM PROSES')).toBeTruthy()
})

test('only its own pushes show, and they take neither the id from a close nor the reason from a reply', async () => {
  await openCaseA()
  // Loads of the messages are refused from here on, so what appears comes from the push or from
  // the reply itself.
  sandbox.fail({path: RESOLUSI_CHAT_LIST, body: {status: false}})
  await pushMessage(caseB.itemId, 'Untuk B')
  await pushMessage(caseA.itemId, 'Untuk A')
  await screen.findByText('Untuk A')
  expect(screen.queryByText('Untuk B')).toBeNull()

  await type('Baik')
  await pressIcon('Kirim')
  await screen.findByText('Baik')
  // The pushed message is the latest in the chat by now, yet the reply still carries the
  // complaint's own reason.
  expect(bodiesTo(RESOLUSI_CHAT)).toMatchObject([{reason: REASON}])

  await pushMessage(caseA.itemId, 'Lagi')
  await screen.findByText('Lagi')
  // Taken before the close, so that nothing the close does to the case can change the expected id.
  const id = lastIdOfA()
  await closeCase()
  await screen.findByText('Sukses tutup moderasi.')
  expect(bodiesTo(RESOLUSI_CLOSE)).toEqual([{id, type: 'member'}])
})

test('a chat that is opening shows, although a push came before its messages', async () => {
  // Two holds on one path: the one set last, `first`, takes the opening load and is then used up.
  // A load that the push sets off waits for `later`, so the messages can only come from the
  // opening load.
  const later = sandbox.fail({path: RESOLUSI_CHAT_LIST, hold: true})
  const first = sandbox.fail({path: RESOLUSI_CHAT_LIST, hold: true, times: 1})
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('ComplaintChat', paramsOf(caseA)))
  await waitFor(() => expect(sandbox.requestsTo(RESOLUSI_CHAT_LIST)).toHaveLength(1))
  await pushMessage(caseA.itemId, 'Untuk A')
  first.release()
  await screen.findByText(LAST_OF_A)
  later.release()
})

test('a close holds for its own case only, whatever arrives later', async () => {
  const openCaseB = sandbox.state.orders.complaints.find(({code}) => code === caseB.code)
  // The second case starts out closed. It is opened before the app starts, so that a close leaking
  // over from the first case would show.
  if (openCaseB) openCaseB.isOpen = true
  await openCaseA()
  await closeCase()
  await press('Kembali')

  await perform(() => pushRoute('ComplaintChat', paramsOf(caseB)))
  await screen.findByText('DALAM PROSES')
  expect(screen.getByLabelText(FIELD)).toBeTruthy()

  await pressBackKey()
  await routeOpens('ComplaintChat', {transaction_id: caseA.itemId})
  // The push cannot bring fresh messages, so the closed state has to hold on what the app already
  // knows.
  sandbox.fail({path: RESOLUSI_CHAT_LIST, status: 500})
  await pushMessage(caseA.itemId, 'Terima kasih')
  await screen.findByText('Terima kasih')
  expect(screen.getByText('SELESAI')).toBeTruthy()
  expect(screen.queryByLabelText(FIELD)).toBeNull()
  expect(screen.queryByLabelText('Menu')).toBeNull()
})

// In both rows the server does close the case, but the app gets no proper answer. In the first it
// can ask the list of cases and reports success. In the second the list fails too, so the outcome
// is called unknown and the status stays DALAM PROSES.
test.each([
  {fault: {cut: true}, canAsk: true, says: 'Sukses tutup moderasi.', status: 'SELESAI'},
  {fault: {status: 504}, canAsk: false, says: /belum diketahui/, status: 'DALAM PROSES'},
])('after a close that ends in %j, the list of cases tells how it went', async row => {
  await openCaseA()
  sandbox.fail({path: RESOLUSI_CLOSE, afterWork: true, ...row.fault})
  if (!row.canAsk) sandbox.fail({path: RESOLUSI, status: 500})
  await closeCase()
  await screen.findByText(row.says)
  await screen.findByText(/^Moderasi ditutup/)
  expect(screen.getByText(row.status)).toBeTruthy()
  // The close is not repeated to find out how it went. The app asks the list instead.
  expect(bodiesTo(RESOLUSI_CLOSE)).toHaveLength(1)
})

test('the order that was gone back to follows a close with a slow answer', async () => {
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('TrasactionDetail', {id_pesanan: demoOrders.complaintOpen}))
  await press('Percakapan Moderasi')
  await screen.findByText(LAST_OF_A)
  const slow = sandbox.fail({path: RESOLUSI_CLOSE, hold: true})
  await closeCase()
  await pressBackKey()
  const loads = () => sandbox.requestsTo(MEMBER_TRASACTION_DETAIL).map(({status}) => status)
  // One load opens the order and the other follows the return to it. Waiting for both shows that
  // the change to 'Beli Lagi' comes from the late answer and not from going back.
  await waitFor(() => expect(loads()).toEqual([200, 200]))
  expect(screen.getByText('Percakapan Moderasi')).toBeVisible()

  slow.release()
  await screen.findByText('Beli Lagi')
})

test('a link to a case that is closed opens it closed', async () => {
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('ComplaintChat', paramsOf(caseB)))
  await screen.findByText('SELESAI')
  expect(screen.queryByLabelText(FIELD)).toBeNull()
})

test('a store that comes from its order, which does not name the case, finds it closed', async () => {
  const filed = sandbox.state.orders.complaints.find(({code}) => code === againstSeller.code)
  if (filed) filed.isOpen = false
  await renderApp({as: 'seller'})
  // `name` is not the complaint's code here, so the case has to be found through its
  // `transaction_id`.
  const line = {...paramsOf(againstSeller), name: 'TRX1', isSeller: true}
  await perform(() => pushRoute('ComplaintChat', line))
  await screen.findByText('SELESAI')
})

test('a reply whose answer was lost is gone from the field once the chat shows it', async () => {
  await openCaseA()
  await type('Halo')
  // The server stores the reply and then the connection is cut, so only the messages can tell the
  // app that it arrived.
  sandbox.fail({path: RESOLUSI_CHAT, cut: true, afterWork: true})
  await pressIcon('Kirim')
  await screen.findByText('Halo')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
})

test('a reply without an answer stays in the field, and an older one with its words is not it', async () => {
  await openCaseA()
  await type('Halo')
  await pressIcon('Kirim')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
  await type('Halo')
  // Cut without `afterWork`, so this 'Halo' is not stored. The one in the chat is from the first
  // send and must not be taken for it.
  sandbox.fail({path: RESOLUSI_CHAT, cut: true, times: 1})
  await pressIcon('Kirim')
  await screen.findByText(/mungkin sudah terkirim/)
  expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('Halo')

  await pressIcon('Kirim')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
  // The three are the first 'Halo', the lost one and its repeat.
  expect(bodiesTo(RESOLUSI_CHAT)).toHaveLength(3)
})

test('a reply that a slow server stores after all is not sent again, even if the chat could not load', async () => {
  await openCaseA()
  const outage = sandbox.fail({path: RESOLUSI_CHAT_LIST, cut: true})
  await pushMessage(caseA.itemId, 'Sebentar')
  await type('Halo  & 👍 ')
  await pickClip()
  sandbox.fail({path: RESOLUSI_CHAT, cut: true})
  await pressIcon('Kirim')
  await screen.findByText(/mungkin sudah terkirim/)
  outage.release()
  const complaint = sandbox.state.orders.complaints.find(({code}) => code === caseA.code)
  const proof = {name: 'a.mp4', type: 'video'} as const
  // Stands for a server that stores the reply late and in its own form. `Halo  & 👍 ` loses a
  // middle space and the one at its end, `&` becomes `&amp;`, and the emoji becomes `??`, one mark
  // for each of its two UTF-16 units. The app still has to recognise it.
  if (complaint) say(sandbox.state, complaint, {author: 'member', text: 'Halo &amp; ??', proof})

  await pressIcon('Kirim')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
  // The second press found the stored reply and cleared the field without sending.
  expect(bodiesTo(RESOLUSI_CHAT)).toHaveLength(1)
})

test('a lost reply leaves the field, with its proof, as soon as the chat shows it', async () => {
  await openCaseA()
  await type('Halo')
  await pickClip()
  sandbox.fail({path: RESOLUSI_CHAT, cut: true, afterWork: true})
  // The messages are cut off as well, so the reply cannot be found yet and stays in the field.
  const outage = sandbox.fail({path: RESOLUSI_CHAT_LIST, cut: true})
  await pressIcon('Kirim')
  await screen.findByText(/mungkin sudah terkirim/)
  expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('Halo')

  outage.release()
  // The push makes the chat load again. The field then clears without another press.
  await pushMessage(caseA.itemId, 'Sebentar')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
  expect(screen.queryByLabelText('Pratinjau bukti')).toBeNull()
})

// Without their signs '1,5 jt' and '15 jt' are the same text. In the first row '1,5 jt' arrives
// and '15 jt' does not, so the last press must send '15 jt'. In the second only 'Halo!' arrives,
// and the last press has to find it.
test.each([
  {first: '1,5 jt', arrives: true, second: '15 jt', stored: ['1,5 jt', '15 jt']},
  {first: 'Halo', arrives: false, second: 'Halo!', stored: ['Halo!']},
])('two lost replies that differ in signs alone are told apart: %j', async ({first, ...then}) => {
  await openCaseA()
  const outage = sandbox.fail({path: RESOLUSI_CHAT_LIST, cut: true})
  for (const [reply, afterWork] of [
    [first, then.arrives],
    [then.second, !then.arrives],
  ] as const) {
    sandbox.fail({path: RESOLUSI_CHAT, cut: true, afterWork, times: 1})
    await type(reply)
    await pauseBeforeNextPress()
    await pressIcon('Kirim')
    await answersDrawn(sandbox)
  }

  outage.release()
  await pauseBeforeNextPress()
  await pressIcon('Kirim')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
  const messages = sandbox.state.orders.complaints.find(({code}) => code === caseA.code)?.messages
  // Seeded messages come first, so only as many as expected are compared from the end: two in the
  // first row, one in the second.
  expect(messages?.map(({text}) => text).slice(-then.stored.length)).toEqual(then.stored)
})

test('a reply that got lost before its case had loaded goes out again only below its messages', async () => {
  const outage = sandbox.fail({path: RESOLUSI_CHAT_LIST, cut: true})
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('ComplaintChat', paramsOf(caseA)))
  await screen.findByText('Coba Lagi')
  await type('Halo')
  sandbox.fail({path: RESOLUSI_CHAT, cut: true, afterWork: true, times: 1})
  await pressIcon('Kirim')
  await screen.findByText(/mungkin sudah terkirim/)

  outage.release()
  // No messages had loaded before the reply went out, so a 'Halo' among them could be an older
  // one. This press therefore brings up the messages, sends nothing and keeps the text, which lets
  // the buyer decide.
  await pressIcon('Kirim')
  await screen.findByText('Halo')
  expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('Halo')
  expect(bodiesTo(RESOLUSI_CHAT)).toHaveLength(1)

  await pauseBeforeNextPress()
  await pressIcon('Kirim')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
  // With the messages in view, a second press counts as the wish to send again.
  expect(bodiesTo(RESOLUSI_CHAT)).toHaveLength(2)
})

test('a reply that got lost while its case was loading leaves the field with the next load', async () => {
  // `afterWork` with `hold` fixes the answer before 'Halo' is stored and delivers it afterwards.
  // This load therefore lacks the reply, and the next one shows it as new.
  const slow = sandbox.fail({path: RESOLUSI_CHAT_LIST, hold: true, afterWork: true, times: 1})
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('ComplaintChat', paramsOf(caseA)))
  await type('Halo')
  sandbox.fail({path: RESOLUSI_CHAT, cut: true, afterWork: true, times: 1})
  await pressIcon('Kirim')
  await screen.findByText(/mungkin sudah terkirim/)
  slow.release()
  await screen.findByText('Halo')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
})

test('a reply waits for no messages that load slowly', async () => {
  const slow = sandbox.fail({path: RESOLUSI_CHAT_LIST, hold: true})
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('ComplaintChat', paramsOf(caseA)))
  await type('Halo')
  // The messages are still held at this point, and the reply goes out and clears the field all the
  // same.
  await pressIcon('Kirim')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
  slow.release()
  await screen.findByText('Halo')
})

// Each pair is hard to tell apart once stored: `pickClip` gives the same file twice, and both
// thumbs would turn into the same `??`. What was chosen after the loss still has to count as a new
// reply.
test.each([
  ['proof', pickClip, pickClip],
  ['sign', () => type('👍'), () => type('👎')],
])('a %s that takes the place of a lost one goes out', async (_, giveOne, giveOther) => {
  await openCaseA()
  await giveOne()
  sandbox.fail({path: RESOLUSI_CHAT, cut: true, afterWork: true, times: 1})
  const outage = sandbox.fail({path: RESOLUSI_CHAT_LIST, cut: true})
  await pressIcon('Kirim')
  await screen.findByText(/mungkin sudah terkirim/)
  outage.release()

  await giveOther()
  await pressIcon('Kirim')
  await waitFor(() => expect(bodiesTo(RESOLUSI_CHAT)).toHaveLength(2))
})

test('a lost reply is looked for also after a pick that was cancelled', async () => {
  await openCaseA()
  await type('Halo')
  sandbox.fail({path: RESOLUSI_CHAT, cut: true, afterWork: true, times: 1})
  const outage = sandbox.fail({path: RESOLUSI_CHAT_LIST, cut: true})
  await pressIcon('Kirim')
  await screen.findByText(/mungkin sudah terkirim/)
  outage.release()

  // Nothing was attached before, so the cancelled pick leaves the reply as it was. Unlike a new
  // proof, it must not make the lost reply count as a different one.
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({canceled: true, assets: null})
  await pressIcon('Lampirkan bukti')
  await press('Buka Galeri')
  await waitFor(() => expect(screen.queryByText('Buka Galeri')).toBeNull())
  await pressIcon('Kirim')
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue(''))
  expect(bodiesTo(RESOLUSI_CHAT)).toHaveLength(1)
})

test('a reply that fails after its chat was left is there when the chat opens again', async () => {
  await openCaseA()
  await type('Halo')
  const slow = sandbox.fail({path: RESOLUSI_CHAT, hold: true, status: 500})
  void pressIcon('Kirim')
  await waitFor(() => expect(bodiesTo(RESOLUSI_CHAT)).toHaveLength(1))
  await pressBackKey()
  // The failure arrives when the chat is no longer in front, so it is told on the screen behind it
  // and the text waits for the next visit.
  slow.release()
  await screen.findByText(/^Balasan komplainmu belum terkirim/)

  await perform(() => pushRoute('ComplaintChat', paramsOf(caseA)))
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('Halo'))
})

test('a half-written reply outlasts a visit and the end of its case, but is not in the next case', async () => {
  await openCaseA()
  await type('Saya sudah')
  await pressBackKey()
  await perform(() => pushRoute('ComplaintChat', paramsOf(caseA)))
  await waitFor(() => expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('Saya sudah'))

  const filed = sandbox.state.orders.complaints.find(({code}) => code === caseA.code)
  if (filed) filed.isOpen = false
  // The case was closed on the server alone, and this makes the open chat look again.
  await perform(() => noteOrderChange())
  await screen.findByText('SELESAI')
  // The text can still be read, but there is no button left to send it with.
  expect(screen.getByText('Saya sudah')).toBeVisible()
  expect(screen.queryByLabelText('Kirim')).toBeNull()

  if (filed) openComplaint(sandbox.state, filed, 'Masih salah')
  // The second complaint is about the same item and shares its `transaction_id`, so a draft kept
  // by item alone would turn up here.
  const name = complaintCodeOf(caseA.itemId, 2)
  await perform(() => pushRoute('ComplaintChat', {...paramsOf(caseA), name}))
  await screen.findByText('Masih salah')
  expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('')
})

test('a reply that no chat can show is said to be sent', async () => {
  sandbox.fail({path: RESOLUSI_CHAT_LIST, status: 500})
  await renderApp({as: 'buyer'})
  await perform(() => pushRoute('ComplaintChat', paramsOf(caseA)))
  await screen.findByText('Coba Lagi')
  await type('Halo')
  await pressIcon('Kirim')
  // The messages cannot load, so the chat has no place to show the reply. Without this text the
  // emptied field would be the only sign.
  await screen.findByText('Balasan sudah terkirim.')
  expect(screen.getByLabelText(FIELD)).toHaveDisplayValue('')
})

test('a refusal that comes after the chat was left is still told', async () => {
  await openCaseA()
  const slow = sandbox.fail({path: RESOLUSI_CLOSE, hold: true, body: {status: false, message: 'X'}})
  await closeCase()
  await pressBackKey()
  // The answer is released only after the chat has gone, so the refusal has to be told outside of
  // it.
  await waitFor(() => expect(screen.queryByText(LAST_OF_A)).toBeNull())
  slow.release()
  await screen.findByText('X')
})

test('the buyer marks what she sees as read', async () => {
  await openCaseA()
  await waitFor(() => expect(bodiesTo(RESOLUSI_READ)).toEqual([{id: lastIdOfA(), type: 'member'}]))
})

test('a seller who comes by a push cannot close, and marks as read for the store', async () => {
  const filed = sandbox.state.orders.complaints.find(({code}) => code === againstSeller.code)
  // An admin's message gives the seller something unread, and its id is the one expected in the
  // request below.
  const id = filed && say(sandbox.state, filed, {author: 'admin', text: 'Kami periksa'}).id
  await renderApp({as: 'seller'})
  // `isSeller` is not among these parameters, so the chat has to find out the role by itself.
  await perform(() => pushRoute('ComplaintChat', paramsOf(againstSeller)))
  await screen.findByText('Kami periksa')
  await pressIcon('Menu')
  await screen.findByText('Undang Admin')
  expect(screen.queryByText('Tutup Moderasi')).toBeNull()
  expect(bodiesTo(RESOLUSI_READ)).toEqual([{id, type: 'store'}])
  await waitFor(() =>
    expect(Number(readCell(aCounterNotification)?.counter_seller_moderation)).toBe(0),
  )
})

test('a seller can invite an admin but not close', async () => {
  await renderApp({as: 'seller'})
  await perform(() => pushRoute('ComplaintChat', {...paramsOf(againstSeller), isSeller: true}))
  await pressIcon('Menu')
  expect(screen.queryByText('Tutup Moderasi')).toBeNull()
  await press('Undang Admin')
  await press('Kembali')

  await screen.findByText(/mengundang admin/)
  expect(bodiesTo(RESOLUSI_INVITE)).toEqual([{transactionid: againstSeller.itemId}])
  // An invitation must leave the case open, so no close may have gone out with it.
  expect(bodiesTo(RESOLUSI_CLOSE)).toEqual([])
})

test('the viewer begins at the pressed proof, and a video waits for a press', async () => {
  await openCaseA()
  await pressIcon('Bukti gambar')
  await screen.findByTestId('proofPictureTI')

  await pressIcon('Bukti video')
  // The player appears only after 'Putar video' is pressed, and then it plays at once.
  expect(screen.queryByTestId('videoTI')).toBeNull()
  await pressIcon('Putar video')
  expect(screen.getByTestId('videoTI').props.player.playing).toBe(true)
})
