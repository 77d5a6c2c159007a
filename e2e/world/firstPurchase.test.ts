/*
 * Follows a guest through registration, a wallet top-up and a voucher purchase, once for each look
 * of the app. The steps depend on their order, since the account, the PIN and the balance made in
 * one are used by the next. What would reach the member outside the app, the activation mail and
 * the bill, is taken from the sandbox's records and opened in separate browser pages. At the end
 * the wallet must hold exactly the top-up less the voucher and the fee.
 */
import {demoGoods} from '../../sandbox/cart/seed.ts'
import {withThousands} from '../../sandbox/frame/formats.ts'
import {createPin, fillInRegistration, openWallet} from '../account/accountSteps.ts'
import {fillInTopUp} from '../balance/balanceSteps.ts'
import {choose, payOnBillPage, payWithPin} from '../cart/paymentSteps.ts'
import {expectBooksBalance} from '../support/books.ts'
import {BOTH_LOOKS} from '../support/switches.ts'
import {expect, test} from '../support/test.ts'
import {bringBack, putAway} from '../support/tray.ts'
import {backToTabs, findProduct, WHOLE_STORY} from './worldSteps.ts'

const EMAIL = 'rini.s@mail.test'
const PASSWORD = 'sandi-rini'
const PIN = '246810'
const TOP_UP = 200_000
const SERVICE_FEE = 1000
const VOUCHER = demoGoods.instant

test.describe.configure(WHOLE_STORY)

for (const {look, isRevamped, switches} of BOTH_LOOKS) {
  test(`a guest becomes a member, tops up and buys a voucher, ${look}`, async ({
    app,
    context,
    sandbox,
  }) => {
    // The last but one step reads the clipboard from within the page, which the browser may refuse
    // without this permission.
    await context.grantPermissions(['clipboard-read', 'clipboard-write'])
    await app.open({switches})

    // The new page belongs to the same context, so it shares cookies and storage with the app,
    // while the app's own page stays where it is.
    async function openInBrowser(address = '') {
      const page = await context.newPage()
      await page.goto(address)
      return page
    }

    await test.step('the guest finds a voucher, and registers to buy it', async () => {
      await findProduct(app, VOUCHER.name)
      await app.press('Beli Langsung')
      await app.press('Buat akun')
      await app.fill('Alamat Email', EMAIL)
      await fillInRegistration(app, PASSWORD)
      await app.press('Daftar')
      await app.sees('Pendaftaran Berhasil')
      await app.press('Oke')

      // The link is taken as the last word of the newest mail, so a mail text that goes on after
      // the link would break this. The mail exists only once the registration has succeeded.
      const activation = await openInBrowser(sandbox.mails.at(-1)?.text.split(' ').at(-1))
      await expect(activation.getByRole('link', {name: 'Buka Nuvexa'})).toHaveAttribute('href', '/')
      await activation.close()
      await app.signIn(EMAIL, PASSWORD)
      // Signing in leads back to the product that the guest was about to buy.
      await app.sees('Detail Produk')
      await backToTabs(app)
    })

    await test.step('the member creates a PIN and tops up', async () => {
      await openWallet(app)
      await app.press('Aktifkan')
      await createPin(app, PIN)
      await app.press('OK')
      await app.sees('Rp0')

      await app.press(isRevamped ? 'TopUp' : 'Top Up Saldo')
      await fillInTopUp(app, String(TOP_UP), 'Bank Samudra')
      await app.tap(app.button('Top Up'))
      // The bill is 2.500 higher than the 200.000 that the wallet receives, as the history below
      // shows.
      await app.sees('Jumlah Transfer', 'Rp 202.500,-')

      // Opening the bill in another page does not hide the app in this browser, so the app is told
      // of leaving and returning around the payment.
      await putAway(app)
      await payOnBillPage(await openInBrowser(sandbox.billNotices.at(-1)?.address))
      await bringBack(app)
      await app.press('Cek Pembayaran')
      await app.sees('Riwayat Saldo', 'Top Up Do Zevis - 200.000')
      await app.back()
      await app.sees(`Rp${withThousands(TOP_UP)}`)
      await backToTabs(app)
    })

    await test.step('the voucher is paid from the balance, and its code copied', async () => {
      await app.openTab('Marketplace')
      await findProduct(app, VOUCHER.name)
      await app.press('Beli Langsung')
      await choose(app, 'Do Zevi')
      await payWithPin(app, PIN)
      await app.sees('Pembayaran Berhasil!')
      await app.press('Cek Transaksi')
      await app.press(/INV\d+/)
      await app.press(/Lihat Voucher/)
      await app.press('Salin')
      await app.sees('Voucher tersalin.')

      const code = await app.page.evaluate<string>('navigator.clipboard.readText()')
      // The pattern checks the form of the copied text, and the next line that it is the very code
      // on the screen.
      expect(code).toMatch(/^[A-Z\d-]{8,}$/)
      await app.sees(code)
      await app.page.keyboard.press('Escape')
      await backToTabs(app)
    })

    await test.step('the wallet holds the change', async () => {
      await openWallet(app)
      // A voucher of 50.000 would leave 200.000 - 50.000 - 1.000, shown as 'Rp149.000'.
      await app.sees(`Rp${withThousands(TOP_UP - VOUCHER.price - SERVICE_FEE)}`)
    })

    expectBooksBalance(sandbox)
  })
}
