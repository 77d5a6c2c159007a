/*
 * Follows a complaint from the form on an order's page to its chat and to the list of cases. The
 * first two tests file one, with and without a refusal on the way, through the same two helpers.
 * The third starts from the list, closes a case in its chat and goes back, which needs list and
 * chat to agree on its state.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {complaintAbout, complaintCodeOf} from '../../sandbox/orders/complaints/model.ts'
import {demoComplaints, demoOrders, firstItemId} from '../../sandbox/orders/seed/demoOrders.ts'
import type {AppDriver} from '../support/AppDriver.ts'
import {mayReload} from '../support/links.ts'
import {expect, test} from '../support/test.ts'

/**
 * A complaint is about one item, not the whole order, so the item's id is what gets sent.
 */
const ITEM_ID = firstItemId(demoOrders.sent)
const REASON = 'Berlian belum masuk ke akun saya'
const LIST = '/?screen=ComplaintList'

async function openForm(app: AppDriver) {
  await app.open({as: 'buyer', path: `/?screen=TrasactionDetail&id_pesanan=${demoOrders.sent}`})
  await app.press('Menu')
  await app.press('Komplain')
  await app.sees('Alasan Komplain *')
}

/**
 * Needs the open form with a reason in it, since the first button is disabled without one. The
 * request goes out only after the second press, in the confirmation.
 */
async function file(app: AppDriver) {
  await app.press('Ajukan Komplain')
  await app.sees('Yakin untuk Mengajukan Komplain')
  await app.press('Ya, Ajukan')
}

test('a buyer files a complaint, and Back leads from its chat over the list to the order', async ({
  app,
}) => {
  await openForm(app)
  await expect(app.button('Ajukan Komplain')).toBeDisabled()
  await app.fill('Alasan komplain', REASON)
  expect(await mayReload(app.page)).toBe(false)
  await file(app)

  const {body} = await app.sent('/resolusi/addresolusi')
  expect(body).toEqual({transactionid: ITEM_ID, reason: REASON})
  await app.sees(`Komplain #${complaintCodeOf(ITEM_ID)}`, 'DALAM PROSES', /^Segera unggah bukti/)
  // Once filed, the reason is no longer an unsaved edit.
  expect(await mayReload(app.page)).toBe(true)

  // Back from the chat must not return to the form, where the same complaint could be filed again.
  await app.page.goBack()
  await app.sees(demoOrders.sent, demoOrders.complaintOpen, REASON)
  await app.page.goBack()
  await app.sees('Detail Transaksi', 'Percakapan Moderasi')
})

test('a refused complaint keeps its reason, and can be sent again', async ({app, sandbox}) => {
  // Fails a single time, so the second attempt below gets the sandbox's normal answer.
  sandbox.fail({path: '/resolusi/addresolusi', body: {status: false, message: 'X'}, times: 1})
  await openForm(app)
  await app.fill('Alasan komplain', REASON)
  await file(app)
  await app.sees('X')
  await app.press('Kembali')
  await expect(app.field('Alasan komplain')).toHaveValue(REASON)

  await file(app)
  await app.sees('DALAM PROSES')
})

test('a case is read and closed from the list, which then shows it so', async ({app, sandbox}) => {
  const {orderCode, itemId, code} = demoComplaints.open
  await app.open({as: 'buyer', path: LIST})
  await app.sees(orderCode, 'Dalam Proses')
  // The one dot belongs to a case with unread news. Opening it reports it as read, and the dot
  // must be gone on return.
  await expect(app.testId('unreadDotTI')).toHaveCount(1)
  const query = {page: '1', limit: '15', type: 'member', memberid: demoAccounts.buyer.id}
  expect(sandbox.requestsTo('/resolusi')[0]?.query).toEqual(query)

  await app.press(orderCode)
  await app.sees(`Komplain #${code}`)
  const read = {id: complaintAbout(sandbox.state, itemId)?.id, type: 'member'}
  expect(sandbox.requestsTo('/resolusi/read')[0]?.body).toEqual(read)

  await app.press('Menu')
  await app.press('Tutup Moderasi')
  await app.press('Ya')
  await app.sees('Sukses tutup moderasi.')
  await app.press('Kembali')

  // A push reloads the chat. It must still show the case as closed, although the list below this
  // screen was loaded while the case was open.
  sandbox.push({
    title: `Komplain #${code}`,
    body: 'Terima kasih',
    data: {type: 'moderation', t_d_id: itemId},
  })
  // Waits for the third load, the one that the push sets off. Checked earlier, SELESAI could still
  // be the state from before it.
  await app.sent('/resolusi/all', {count: 3})
  await app.sees('SELESAI')

  await app.page.goBack()
  await app.sees(orderCode)
  await app.doesNotSee('Dalam Proses')
  await expect(app.testId('unreadDotTI')).toHaveCount(0)
})
