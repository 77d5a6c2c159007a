/*
 * Shows a bill in the browser and lets the payer settle it. Both routes find the bill by the
 * secret in the URL. The GET renders it, and its status decides between the form and the outcome.
 * The POST hands it to `payBill` or `voidBill` and then redirects to `billPath`, where the outcome
 * is read from the changed status.
 */
import {html} from 'hono/html'
import type {Call} from '../frame/area.ts'
import {refuse} from '../frame/envelope.ts'
import {rupiah} from '../frame/formats.ts'
import {oneOf, readUrlEncoded} from '../frame/read.ts'
import {createPageArea, outcomeMessage, showPrivately} from '../web/notice.ts'
import {page} from '../web/page.ts'
import {billPath, payBill, voidBill, type Bill} from './bills.ts'
import {logoPath} from './pictures.ts'

/**
 * Takes the place of the bank's or the e-wallet's own page: here, a waiting bill is paid or
 * cancelled.
 */
export const billPageRoutes = createPageArea()

billPageRoutes.get('/pay/:secret', c => showPrivately(c, billPage(billOf(c))))

billPageRoutes.post('/pay/:secret', c => {
  const bill = billOf(c)
  const form = readUrlEncoded(c, ['action'])
  const action = oneOf(form, 'action', ['pay', 'cancel'])
  // Both calls do nothing unless the bill is waiting, so a second submit, or a cancel after a
  // payment, leaves the first outcome in place.
  if (action === 'pay') payBill(c.var.state, bill)
  else voidBill(bill)
  // With 303 the browser fetches the page by GET, so a reload doesn't send the form again.
  return c.redirect(billPath(bill), 303)
})

const billOf = (c: Call) =>
  c.var.state.bills.find(bill => bill.secret === c.req.param('secret')) ??
  refuse('Tagihan tidak ditemukan.', 404)

/**
 * For a method of another kind than 'account' the `&&` yields `false`, which `html` renders as
 * nothing.
 */
const details = (bill: Bill) =>
  html`<dl class="card">
    <dt>ID Transaksi</dt>
    <dd>${bill.code}</dd>
    <dt>Metode</dt>
    <dd>${bill.method.name}</dd>
    ${
      bill.method.kind === 'account' &&
      html`<dt>Nomor Rekening</dt>
        <dd>${bill.number}</dd>`
    }
    <dt>Total</dt>
    <dd class="price">${rupiah(bill.total)}</dd>
  </dl>`

/**
 * A status that is neither 'waiting' nor 'paid' can only be 'void', so it is shown as cancelled.
 */
function billPage(bill: Bill) {
  if (bill.status === 'waiting') return waitingPage(bill)
  const isPaid = bill.status === 'paid'
  const title = isPaid ? 'Pembayaran Berhasil' : 'Pembayaran Dibatalkan'
  const line = 'Kamu bisa menutup halaman ini dan kembali ke aplikasi.'
  return page({
    title,
    content: html`${outcomeMessage(isPaid ? 'good' : 'bad', title, line)}${details(bill)}`,
  })
}

/**
 * The form names no URL and thus posts to the page's own. Each button sends its value as `action`,
 * which must be one that the POST route accepts. The slice drops the seconds: "2025-03-01
 * 14:05:00" becomes "2025-03-01 14:05".
 */
const waitingPage = (bill: Bill) =>
  page({
    title: 'Simulasi Pembayaran',
    content: html`<div class="card subject">
        <img src="${logoPath(bill.method)}" alt="" />
        <div>
          <h1>Simulasi Pembayaran</h1>
          <small>Bayar sebelum ${bill.expiresAt.slice(0, 16)} WIB</small>
        </div>
      </div>
      ${details(bill)}
      <form class="actions" method="post">
        <button class="button" name="action" value="pay">Bayar Sekarang</button>
        <button class="button plain" name="action" value="cancel">Batalkan Pembayaran</button>
      </form>`,
  })
