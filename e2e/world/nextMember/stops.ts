/*
 * Describes, as plain data, the screens that a first member visits before handing the browser to
 * the next one. The test walks each list in order, pressing the doors from the tab, and runs `use`
 * only for the first member, to leave recognisable text behind. Later walks take the same doors
 * and look for that text and for what `shows` names. While the server fails, `loadedDoors` are
 * skipped, so the walk then ends at the last of the plain `doors`.
 */
import {demoOrders} from '../../../sandbox/orders/seed/demoOrders.ts'
import {AMOUNT} from '../../balance/balanceSteps.ts'
import {choose} from '../../cart/paymentSteps.ts'
import {FIELD as MESSAGE} from '../../chat/chatSteps.ts'
import {giveMailedCode, givePayoutAccount} from '../../seller-store/registrationSteps.ts'
import type {AppDriver} from '../../support/AppDriver.ts'
import type {ServedSandbox} from '../../support/serveSandbox.ts'
import {SEARCH_BOX} from '../worldSteps.ts'

/**
 * What the first member types into every field. The text occurs nowhere else, so if the next member
 * sees it, it was left over.
 */
export const DRAFT = 'jejakku'
/**
 * The counterpart for amounts and PINs. The test removes thousands dots before it searches, so an
 * amount shown as 975.310 is found too.
 */
export const DIGITS = '975310'

type Doors = (string | RegExp)[]

/**
 * Only the tab is required. A stop without doors is the tab itself, and `doors` are pressed before
 * `loadedDoors`.
 */
export type Stop = {
  tab: 'Marketplace' | 'Quellip' | 'Hub' | 'Chat' | 'Akun'
  /** The buttons that lead from the tab to the screen, in the order to press them. */
  doors?: Doors
  /** Further buttons, which appear only after an answer of the server. */
  loadedDoors?: Doors
  /**
   * A text that this screen loads for the first member. The next member must not see it while the
   * server fails.
   */
  shows?: string
  /** What the first member does there. */
  use?: (app: AppDriver, sandbox: ServedSandbox) => Promise<unknown>
}

/**
 * Returns the action instead of running it, so the lists can be built before an app exists. The
 * text is left in the field unsent.
 */
const types =
  (field: string | RegExp, text = DRAFT) =>
  (app: AppDriver) =>
    app.fill(field, text)

/**
 * Unlike `types`, this also presses Enter, so that the app acts on the text and does not merely
 * hold it.
 */
const submits = (field: string) => async (app: AppDriver) => {
  await app.fill(field, DRAFT)
  await app.field(field).press('Enter')
}

/**
 * Serves both as the button that opens the form and as the name of the field in it.
 */
const PROMPT = 'Apa yang sedang kamu pikirkan...'
/**
 * Matches a complete label such as 'Rp 50.000,-', so it opens a product by its price, whichever
 * product that is.
 */
const PRICE = /^Rp [\d.]+,-$/
const WALLET = ['Lihat Profile', 'Marketplace']

/**
 * The last stop matters: when the session is refused, the first member stays there with the typed
 * text still open. Amounts in `shows` are written without dots, because the test strips them from
 * the page: 'Rp1.250.000' is searched as 'Rp1250000'.
 */
export const MEMBER_STOPS: Stop[] = [
  {tab: 'Marketplace', doors: ['Cari'], use: submits(SEARCH_BOX)},
  {tab: 'Marketplace', doors: [/^Wishlist/]},
  {
    tab: 'Marketplace',
    doors: [/^Keranjang/],
    shows: 'BudiGG',
    // Goes as far as the way of paying and gives no PIN, so the basket is left unpaid.
    async use(app) {
      await app.press('Bayar')
      await app.press('Lanjutkan')
      await choose(app, 'Do Zevi')
    },
  },
  {
    tab: 'Marketplace',
    loadedDoors: [PRICE, 'Beli Langsung'],
    async use(app) {
      await app.tap(app.testId('buyNowNotesTI'))
      await app.fill('Catatan', DRAFT)
    },
  },
  {tab: 'Marketplace', loadedDoors: [PRICE, /^Chat/], use: types(MESSAGE)},
  {tab: 'Marketplace', doors: [/^Notifikasi/], shows: 'mengomentari'},
  {tab: 'Marketplace', doors: [/^Notifikasi/, /^Market/], shows: 'Pesanan INV'},
  {tab: 'Quellip', use: types('Cari Nama Brand Kebutuhanmu...')},
  {tab: 'Hub', doors: ['Cari'], use: submits('Pencarian')},
  {tab: 'Hub', loadedDoors: ['Komentar'], use: types('Tulis Komentar')},
  {tab: 'Hub', loadedDoors: [PROMPT], use: types(PROMPT)},
  {tab: 'Chat', doors: ['Saya'], shows: 'Sari Game Store'},
  {tab: 'Chat', doors: ['Saya', 'Komplain']},
  {tab: 'Akun', doors: ['Lihat Semua'], shows: 'INV10', use: submits('ID Pesanan')},
  {
    tab: 'Akun',
    doors: ['Dikirim'],
    // The reason is typed but not submitted, so the order gets no complaint.
    async use(app) {
      for (const step of [new RegExp(demoOrders.sent), 'Menu', 'Komplain']) await app.press(step)
      await app.fill('Alasan komplain', DRAFT)
    },
  },
  {tab: 'Akun', doors: ['Lihat Profile'], shows: 'budi.santoso'},
  {tab: 'Akun', doors: WALLET, shows: 'Rp1250000'},
  {tab: 'Akun', loadedDoors: [...WALLET, 'History'], shows: 'TU500'},
  {tab: 'Akun', loadedDoors: [...WALLET, 'TopUp'], use: types(AMOUNT, DIGITS)},
  {tab: 'Akun', loadedDoors: [...WALLET, 'Withdrawal'], use: types('Jumlah Penarikan', DIGITS)},
  {tab: 'Akun', doors: ['Pengaturan', 'Edit Profile'], use: types('Nama')},
  {tab: 'Akun', doors: ['Pengaturan', 'Keamanan', 'Password'], use: types('Tulis Password Baru')},
  {tab: 'Akun', doors: ['Pengaturan', 'Keamanan', 'PIN'], use: types('Tulis PIN Baru', DIGITS)},
]

/**
 * Everything behind the store's first screen counts as loaded, so with a failing server the walk
 * stops at 'Toko Saya'. An empty list means that screen itself.
 */
const inStore = (loadedDoors: Doors, use?: Stop['use']): Stop => ({
  tab: 'Akun',
  doors: ['Toko Saya'],
  loadedDoors,
  use,
})

/**
 * `inStore` takes no `shows`, so it is added by spreading. The product form comes last, to be the
 * one left open when the session is refused.
 */
export const STORE_STOPS: Stop[] = [
  {...inStore([]), shows: 'Sari Game Store'},
  {...inStore(['Lihat Semua'], submits('Cari Berdasarkan ID Pesanan')), shows: 'INV10'},
  inStore(['Produk Saya']),
  inStore(['Riwayat Saldo']),
  inStore(['Tarik Saldo Toko'], types('Jumlah Penarikan', DIGITS)),
  inStore(['Atur Toko']),
  {tab: 'Akun', doors: ['Pengaturan', 'Marketplace'], use: types(/^Alamat Toko/)},
  {tab: 'Chat', doors: ['Toko Saya'], shows: 'Budi Santoso'},
  inStore(['Tambah Produk'], types('Masukkan Nama Produk')),
]

/**
 * The registration is left half filled, without a logo or the final press, so no store comes into
 * being and the member remains a newcomer.
 */
export const OPENING_STOPS: Stop[] = [
  inStore(['Kirim Kode OTP'], async (app, sandbox) => {
    await giveMailedCode(app, sandbox)
    await givePayoutAccount(app, DRAFT)
    await app.fill('Input Store Name', DRAFT)
  }),
]
