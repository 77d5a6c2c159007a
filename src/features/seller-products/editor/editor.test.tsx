/*
 * Runs the whole app against a sandboxed server and checks how the product editor adds, changes
 * and deletes products and their variations. The helpers drive the screens by their visible texts
 * and labels, while the tests read the server's stored rows and its log of requests. Most
 * scenarios plan a fault with `sandbox.fail`, press save, and then count the posts, since a
 * product must be stored once even when an answer is lost. A fault has to be planned after the
 * editor has loaded and before the press it is meant for, or loading would use it up.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {launchImageLibraryAsync} from 'expo-image-picker'

import {
  MP_BRAND_LIST,
  MP_PRODUCT_ADD,
  MP_PRODUCT_UPDATE,
  MP_SERVER_LIST,
  STORE_MY_PRODUCT,
  STORE_PRODUCT_DETAIL,
  STORE_TOTAL_VOUCHER,
} from '@/core/api/endpoints'
import {endSession} from '@/core/member/session'
import {openRoute, popToMainTabs, pushRoute, resetRoot} from '@/core/navigation/openRoute'
import {aSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {navigationRef} from '@/navigation/AppNavigation'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'
import {settle} from '@/testing/settle'

import {rowOf, type Product} from '../../../../sandbox/catalogue/model.ts'
import {codesInStock} from '../../../../sandbox/orders/codeStock.ts'
import {sellersInstantId} from '../../../../sandbox/seller-products/demoCodes.ts'
import {
  addVariation,
  parentOf,
  removeVariation,
  variationsOf,
} from '../../../../sandbox/seller-products/shelf.ts'
import {standingOf} from '../../../../sandbox/seller-store/labels/standing.ts'

/**
 * Holds the server's side of each test. `state` has the stored rows, which a test may change
 * directly to play another device or a sale, `requestsTo` lists what the app has sent, and `fail`
 * plans a fault for a path. A fault with `hold` keeps requests waiting until `release`, one with
 * `cut` leaves them without an answer, and `times` limits how many it hits.
 */
const sandbox = setUpSandbox()
const FAILURE = 'Maaf, terjadi kesalahan.'
const ASKS_OF_PRODUCT = 'Apakah kamu yakin ingin membatalkan pembuatan produk?'

/**
 * Takes the last match unless told otherwise, because a text often stands in several places and
 * what opened latest tends to come last in the tree. Negative numbers count from the end, as in
 * `at`.
 */
async function press(text: string, nth = -1) {
  const target = (await screen.findAllByText(text)).at(nth)
  if (!target) throw new Error(`There are too few of "${text}"`)
  await fireEvent.press(target)
}

/** Presses the row. The header has the same word, and comes later in the tree. */
const pressVariasi = () => press('Variasi', 0)
const pressLabel = async (label: string) => fireEvent.press(await screen.findByLabelText(label))
/**
 * Replaces the whole text of the field rather than adding to it.
 */
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text)
const shows = (label: string, text: string) =>
  waitFor(() => expect(screen.getByLabelText(label)).toHaveDisplayValue(text))
const bodiesTo = (path: string) => sandbox.requestsTo(path).map(request => request.body)
/**
 * Looks the row up again at each call, so it must not be called after a test has removed that
 * variation. Such tests keep the row in a variable first.
 */
const instantProduct = () => rowOf(sandbox.state.catalogue.products, sellersInstantId)
const storeOf = ({storeId}: Product) => rowOf(sandbox.state.catalogue.stores, storeId)

/**
 * Opens the sheet, marks the row and confirms with the button below the list. Without the third
 * press the tap would only be a mark and the form would not change.
 */
async function choose(level: string, name: string) {
  await press(level)
  await press(name)
  await press(`Pilih ${level}`)
}

/**
 * Opens the product list first, so that leaving or saving has a `Product` route to return to. With
 * an id it waits for 'Group', which shows that the stored product has been filled in. The last
 * `settle` lets the loading requests finish, so that faults planned afterwards meet only later
 * ones.
 */
async function openEditor(idProductEdit?: string) {
  await renderApp({as: 'seller'})
  await perform(() => openRoute('Product'))
  await perform(() => pushRoute('AddProduct', {idProductEdit}))
  await screen.findByText(idProductEdit ? 'Group' : 'Kategori')
  await settle(sandbox)
}

/**
 * Counts variations from the top of the list, so 0 is the oldest one and -1 the one added last.
 */
async function openVariation(nth = 0) {
  await pressVariasi()
  await press('Ubah Variasi', nth)
  await screen.findByText('Simpan Variasi')
}

/**
 * Works only after something that makes the form ask before it closes, and ends in the list of
 * variations, not in the editor.
 */
async function cancelVariation() {
  await pressBackKey()
  await press('Ya, Batalkan')
  await routeOpens('AddProductVariationList')
}

/** Begins in the list of variations. */
async function enterVariation(name: string) {
  await press('Tambah Variasi')
  await press('Buat nama sendiri')
  await type('Tambahkan nama produk', name)
  await type('Stock Produk', '5')
  await type('Harga', '10.000')
  await addPhoto('file:///a.jpg')
}

/**
 * The picker's answer is queued before the press and is used once. The form must have no picture
 * yet: with one present, 'Hapus gambar 1' would be found at once and the wait would prove nothing.
 */
async function addPhoto(uri: string) {
  const photo = {uri, width: 9, height: 9, mimeType: 'image/jpeg', fileSize: 9}
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({canceled: false, assets: [photo]})
  await pressLabel('Tambah Foto')
  await screen.findByLabelText('Hapus gambar 1')
}

async function enterProduct(brand?: string) {
  await openEditor()
  await fillEditor(brand)
}

/**
 * Fills the form that is already open, so a test can fill a second one without starting the app
 * again. The choices go from the top level down and the variations come last, because another
 * choice higher up empties what depends on it. The signs in the description let a test see how
 * they are escaped.
 */
async function fillEditor(brand = 'Mobara Arena') {
  await type('Masukkan Nama Produk', 'Berlian murah')
  await type('Masukkan Deskripsi', 'diskon <promo> R&D; hari ini')
  await choose('Kategori', 'Top Up')
  await choose('Brand', brand)
  await choose('Server', 'Global')
  await choose('Group', 'Berlian')
  await pressVariasi()
  await screen.findByText('Variasi produkmu kosong nih')
  await settle(sandbox)
  await enterVariation('Paket Uji')
  await pressLabel('Proses Kilat')
  await press('Simpan Variasi')
  await screen.findByText('Stock : 5')
  await pressBackKey()
  await screen.findByText('1 Variasi')
}

// Three posts are expected: the one that fails with 500, the one refused with 'X', and a single
// one for the two quick presses at the end.
test('a new product outlasts a failure and a refusal, and is posted once', async () => {
  await enterProduct()
  sandbox.fail({path: MP_PRODUCT_ADD, status: 500, body: {}, times: 1})
  await press('Tambah Produk')
  await screen.findByText(FAILURE)
  sandbox.fail({path: MP_PRODUCT_ADD, body: {status: false, message: 'X'}, times: 1})
  await press('Tambah Produk')
  await screen.findByText('X')

  // Keeps the third post open, so that the second press falls into the time when the first is
  // still under way. Released too early, it would test nothing.
  const post = sandbox.fail({path: MP_PRODUCT_ADD, hold: true})
  await pressLabel('Tambah Produk')
  await pressLabel('Tambah Produk')
  post.release()
  await routeOpens('Product')
  await settle(sandbox)

  expect(currentRoute().name).toBe('Product')
  expect(bodiesTo(MP_PRODUCT_ADD)).toHaveLength(3)
  expect([...sandbox.state.catalogue.products.values()].at(-1)).toMatchObject({
    parent: {name: 'Berlian murah', description: 'diskon &lt;promo> R&amp;D; hari ini'},
    ...{name: 'Paket Uji', price: 10_000, stock: 5, isKilat: true},
  })
}, 30_000)

/**
 * Without `afterWork` the request is lost before the server stores anything. Tests add `afterWork:
 * true` when the product should be stored and only the answer lost.
 */
const UNANSWERED_ADDING = {path: MP_PRODUCT_ADD, cut: true, times: 1}
/**
 * Matches just the search for the name of the draft's first variation, so a fault built on it
 * leaves the ordinary product listings alone.
 */
const NAMESAKES = {path: STORE_MY_PRODUCT, query: {search: 'Paket Uji'}}

/**
 * The server stores the new product, but its answer is lost, and so is the app's attempt to look
 * for it.
 */
async function addUnseen() {
  await enterProduct()
  sandbox.fail({...UNANSWERED_ADDING, afterWork: true})
  // Has no `times`, so every look at a product's details fails until the caller releases it.
  const unseen = sandbox.fail({path: STORE_PRODUCT_DETAIL, cut: true})
  await press('Tambah Produk')
  return unseen
}

// The name is changed and then put back, so the draft equals what was sent. The next press must
// therefore recognise the stored product instead of posting it again, and the count stays at 1.
test('a new product whose answer was lost is looked for, by the next press too', async () => {
  const unseen = await addUnseen()
  await press('Lihat Produk')
  await routeOpens('Product')
  await screen.findByText('Paket Uji')
  await pressBackKey()
  await screen.findByText('1 Variasi')

  unseen.release()
  await type('Masukkan Nama Produk', 'Lain')
  await type('Masukkan Nama Produk', 'Berlian murah')
  await press('Tambah Produk')
  await routeOpens('Product')
  expect(bodiesTo(MP_PRODUCT_ADD)).toHaveLength(1)
}, 30_000)

// Both products share their names and differ in brand. The second must be posted although the
// first is still unaccounted for, which makes 2 posts.
test('a lost product holds up none of the same names for another brand', async () => {
  const unseen = await addUnseen()
  await press('Lihat Produk')
  await routeOpens('Product')
  unseen.release()

  await perform(() => pushRoute('AddProduct'))
  await fillEditor('Rimba Royale')
  await press('Tambah Produk')
  await routeOpens('Product')
  expect(bodiesTo(MP_PRODUCT_ADD)).toHaveLength(2)
}, 30_000)

// After the description has changed, the draft no longer equals what was sent, and posting it
// could leave two products. The first press therefore only brings up a notice, with the count
// still at 1, and the second press posts, which makes 2.
test('a new product that was changed since it arrived unseen is added again only after a warning', async () => {
  const unseen = await addUnseen()
  await press('Tutup')
  unseen.release()
  await type('Masukkan Deskripsi', 'Lain')
  await press('Tambah Produk')
  await press('Tutup')
  expect(bodiesTo(MP_PRODUCT_ADD)).toHaveLength(1)

  await press('Tambah Produk')
  await routeOpens('Product')
  expect(bodiesTo(MP_PRODUCT_ADD)).toHaveLength(2)
}, 30_000)

test('a new product never goes into the store of the next member', async () => {
  await enterProduct()
  const slow = sandbox.fail({...NAMESAKES, hold: true})
  // Not awaited, as the press starts a save that hangs on the held search. The wait below makes
  // sure that the search has left before the member changes, so that the switch falls between the
  // search and the post.
  void press('Tambah Produk')
  await waitFor(() =>
    expect(sandbox.requestsTo(STORE_MY_PRODUCT).at(-1)?.query).toMatchObject(NAMESAKES.query),
  )
  await perform(() => signInAs('buyer'))
  slow.release()
  await settle(sandbox)
  expect(bodiesTo(MP_PRODUCT_ADD)).toEqual([])
}, 30_000)

// `look` is the request that the app makes before it posts: a search by name for a new product, a
// look at the details for a stored one. Holding it gives the test time to leave the form before
// anything is sent.
test.each([
  ['new', undefined, 'Tambah Produk', STORE_MY_PRODUCT, MP_PRODUCT_ADD],
  ['changed', sellersInstantId, 'Simpan', STORE_PRODUCT_DETAIL, MP_PRODUCT_UPDATE],
])(
  'a %s product whose form is left before the post is not sent, and nothing is said',
  async (_, id, button, look, post) => {
    await (id ? openEditor(id) : enterProduct())
    const slow = sandbox.fail({path: look, hold: true, times: 1})
    // Filling or loading the form may already have asked the same path, so the test waits for one
    // request more than before instead of for the first.
    const asked = sandbox.requestsTo(look).length
    void press(button)
    await waitFor(() => expect(sandbox.requestsTo(look)).toHaveLength(asked + 1))
    await pressBackKey()
    await press('Ya, Batalkan')
    await routeOpens('Product')
    slow.release()
    await settle(sandbox)
    expect(bodiesTo(post)).toHaveLength(0)
    expect(readCell(aSnackbar)).toBeNull()
  },
  30_000,
)

// An older product gets the same names, so only its id can tell it from the new one. The first
// press cannot learn the older ids and sends nothing. The second learns them, posts, loses the
// answer and must still recognise the new product. Two rows result, the older and the new; a post
// by the first press would have made it three.
test('a new product waits until the app knows the older ones of its name, and is added once', async () => {
  Object.assign(instantProduct(), {name: 'Paket Uji'})
  parentOf(instantProduct()).name = 'Berlian murah'
  await enterProduct()
  sandbox.fail({...NAMESAKES, cut: true, times: 1})
  sandbox.fail({...UNANSWERED_ADDING, afterWork: true})
  await press('Tambah Produk')
  await screen.findByText(/Produk belum dikirim/)

  await press('Tambah Produk')
  await routeOpens('Product')
  const {products} = sandbox.state.catalogue
  expect([...products.values()].filter(({name}) => name === 'Paket Uji')).toHaveLength(2)
}, 30_000)

// A refusal is still an answer. `fetchNamesakeIds` turns it into an empty list of older ids,
// unlike a lost connection, which gives undefined and holds the post back.
test('a new product is sent when the server refuses the search for older ones of its name', async () => {
  await enterProduct()
  sandbox.fail({...NAMESAKES, status: 422, body: {status: false, message: 'Tidak ada produk'}})
  await press('Tambah Produk')
  await routeOpens('Product')
  expect(bodiesTo(MP_PRODUCT_ADD)).toHaveLength(1)
}, 30_000)

// The first round stores a product with the very same contents. In the second round the post is
// lost before it is stored, and the app must not mistake the older twin for it. That gives 1 post
// in the first round and 2 in the second.
test('a new product that did not arrive is not taken for an older one like it', async () => {
  await enterProduct()
  await press('Tambah Produk')
  await routeOpens('Product')
  await settle(sandbox)
  await screen.unmount()

  await enterProduct()
  sandbox.fail(UNANSWERED_ADDING)
  await press('Tambah Produk')
  await press('Tutup')
  await press('Tambah Produk')
  await routeOpens('Product')
  expect(bodiesTo(MP_PRODUCT_ADD)).toHaveLength(3)
}, 30_000)

// Choosing 'Berlian' again changes nothing, so the variation stays. Going to 'Item' empties the
// levels below and the variations.
test('only another choice empties the variations, and a late list is not shown', async () => {
  await enterProduct()
  await pauseBeforeNextPress()
  await choose('Group', 'Berlian')
  expect(screen.getByText('1 Variasi')).toBeTruthy()

  const body = {status: true, data: [{brand_id: 1, brand_name: 'Terlambat'}]}
  // The answer for 'Item' is held until 'Akun' has been chosen, so it arrives for a category that
  // is no longer selected.
  const slow = sandbox.fail({path: MP_BRAND_LIST, query: {categoryid: '4'}, hold: true, body})
  await choose('Kategori', 'Item')
  expect(screen.queryByText(/^(Server|1 Variasi)$/)).toBeNull()
  await pauseBeforeNextPress()
  await choose('Kategori', 'Akun')
  slow.release()
  await settle(sandbox)
  await press('Brand')
  // Waits for real rows first, since a sheet that is still loading would lack 'Terlambat' as well.
  await screen.findAllByRole('radio')
  expect(screen.queryByText('Terlambat')).toBeNull()
}, 30_000)

// The form shows the description as plain text, yet a save must send the stored HTML unchanged
// when the seller has not edited it. A picture removed in a variation form that is then cancelled
// must stay too.
test('an update keeps untouched HTML and the pictures of a cancelled variation', async () => {
  const {pictures} = instantProduct()
  parentOf(instantProduct()).description = '<p>A &amp; B</p><p>C</p>'
  await openEditor(sellersInstantId)
  await shows('Masukkan Deskripsi', 'A & B\nC')
  await openVariation()
  // A product must keep at least one variation, so a single one offers no deletion. Hidden
  // elements are searched too, because the list lies below the open form.
  expect(screen.queryByText('Hapus Variasi', {includeHiddenElements: true})).toBeNull()
  const [code] = codesInStock(sandbox.state, instantProduct())
  // Voucher codes must not travel in the navigation state.
  expect(JSON.stringify(navigationRef.getRootState())).not.toContain(code)
  await pressLabel('Hapus gambar 1')
  await cancelVariation()
  await pressBackKey()

  sandbox.fail({path: MP_PRODUCT_UPDATE, status: 500, body: {}, times: 1})
  await press('Simpan')
  await screen.findByText(FAILURE)
  await settle(sandbox)
  // Counted just before the successful save, to prove that the success makes the app fetch the
  // product list again.
  const listings = sandbox.requestsTo(STORE_MY_PRODUCT).length
  await press('Simpan')
  await screen.findByText('Produk berhasil diubah')
  await press('OK')
  await routeOpens('Product')
  await settle(sandbox)

  expect(bodiesTo(MP_PRODUCT_UPDATE)[1]).toMatchObject({description: '<p>A &amp; B</p><p>C</p>'})
  expect(instantProduct().pictures).toEqual(pictures)
  expect(sandbox.requestsTo(STORE_MY_PRODUCT).length).toBeGreaterThan(listings)
}, 30_000)

/** Another device adds a variation to the Instant product. */
const add = (name: string) =>
  addVariation(sandbox.state, storeOf(instantProduct()), parentOf(instantProduct()), {
    ...instantProduct(),
    isInstant: false,
    name,
    stock: 1,
  })

test('a save keeps what was sold, rewritten or added meanwhile, unless the seller says otherwise', async () => {
  // The list now holds the Instant variation at 0, 'Satu' at 1 and 'Dua' at 2, which is why the
  // test opens number 2 below.
  const [first, second] = [add('Satu'), add('Dua')]
  await openEditor(sellersInstantId)
  await openVariation(2)
  await type('Stock Produk', '5')
  await press('Simpan Variasi')
  await pressBackKey()
  // Both are sold out and repriced after the editor has loaded them. The seller typed a stock only
  // for 'Dua', so that one ends with 5 and 'Satu' with 0, while both keep the new price of
  // 150_000, which the seller never touched.
  Object.assign(first, {stock: 0, price: 150_000})
  Object.assign(second, {stock: 0, price: 150_000})
  const third = add('Tiga')
  const texts = {name: 'Nama baru', description: '<p>Tutup jam 9</p>'}
  Object.assign(parentOf(first), texts)
  await press('Simpan')
  await screen.findByText('Produk berhasil diubah')
  expect(parentOf(first)).toMatchObject(texts)
  expect([first, second]).toMatchObject([
    {stock: 0, price: 150_000},
    {stock: 5, price: 150_000},
  ])
  expect(sandbox.state.catalogue.products.has(third.id)).toBe(true)
}, 30_000)

test('a save brings back nothing that was deleted or repriced on another device', async () => {
  const {state} = sandbox
  const instant = instantProduct()
  const [old, kept] = [add('Satu'), add('Dua')]
  await openEditor(instant.id)
  // Has the name of a variation that the editor loaded, but its own id. Matching by name would
  // write the old price over it.
  const again = add('Satu')
  removeVariation(state, instant)
  removeVariation(state, old)
  for (const product of [kept, again]) product.price = 150_000
  await press('Simpan')
  await screen.findByText('Produk berhasil diubah')
  expect(variationsOf(state, parentOf(instant))).toEqual([kept, again])
  expect([kept, again]).toMatchObject([{price: 150_000}, {price: 150_000}])
}, 30_000)

// The one variation that the editor knows is gone, so the save has nothing left to change. It must
// stop before the post and ask for a reload.
test('a product whose only variation was replaced on another device is not overwritten', async () => {
  await openEditor(sellersInstantId)
  add('Satu')
  removeVariation(sandbox.state, instantProduct())
  await press('Simpan')
  await screen.findByText(/Muat ulang daftar produkmu/)
  expect(bodiesTo(MP_PRODUCT_UPDATE)).toHaveLength(0)
}, 30_000)

// The name is blocked twice for different reasons: first because the variation exists, then
// because its deletion is known only to the app and not yet to the server.
test('a stored variation can only be added again after its deletion was saved', async () => {
  add('Satu')
  await openEditor(sellersInstantId)
  await pressVariasi()
  await enterVariation('Satu')
  await screen.findByText('Produk ini sudah punya variasi dengan nama ini.')
  await cancelVariation()
  await press('Hapus Variasi')
  await press('Ya, Hapus')
  await enterVariation('Satu')
  await screen.findByText('Simpan produk dulu, lalu tambahkan variasi ini lagi.')
  expect(screen.getByRole('button', {name: 'Simpan Variasi'})).toBeDisabled()
}, 30_000)

// The look before the save fails once, so the app cannot know that the stock fell to 0 and sends
// nothing. The second press sees the 0 and must not restore the 1 that the editor loaded.
test('a change waits until the app knows the newest stock', async () => {
  const sold = add('Satu')
  await openEditor(sellersInstantId)
  sold.stock = 0
  sandbox.fail({path: STORE_PRODUCT_DETAIL, status: 500, times: 1})
  await press('Simpan')
  await screen.findByText(/tidak terkirim kali ini/)
  expect(bodiesTo(MP_PRODUCT_UPDATE)).toHaveLength(0)

  await press('Simpan')
  await screen.findByText('Produk berhasil diubah')
  expect(sold.stock).toBe(0)
}, 30_000)

/**
 * As it stands, the change never reaches the server. With `afterWork: true` it is stored and only
 * the answer is lost.
 */
const UNANSWERED = {path: MP_PRODUCT_UPDATE, cut: true, times: 1}

/**
 * The server stores the change, but its answer is lost. The app looks for the product before and
 * after a save: the first look succeeds, the second one fails.
 */
const UNSEEN = [
  {...UNANSWERED, afterWork: true},
  {path: STORE_PRODUCT_DETAIL, cut: true, times: 1},
  {path: STORE_PRODUCT_DETAIL, times: 1},
]

// The last column counts the posts. A change that was stored needs 1, even if only the next press
// finds that out. A change that was lost needs 2.
test.each([
  ['went through', [{...UNANSWERED, afterWork: true}], 'Produk berhasil diubah', 1],
  ['did not', [UNANSWERED], /mungkin sudah tersimpan/, 2],
  ['went through, as the next press finds out', UNSEEN, /mungkin sudah tersimpan/, 1],
])(
  'a change without an answer that %s is stored once',
  async (_, faults, said, posts) => {
    // Differs from the text typed below only by a line break, so a comparison that ignored white
    // space would take the old description for the saved one.
    parentOf(instantProduct()).description = 'Kirim nama server'
    await openEditor(sellersInstantId)
    await type('Masukkan Deskripsi', 'Kirim nama\nserver')
    // Of two faults for one path the later one is used first. In `UNSEEN` the entry without a
    // fault thus lets the look before the save through, and the cut one meets the look after it.
    faults.forEach(fault => sandbox.fail(fault))
    await press('Simpan')
    await screen.findByText(said)
    await settle(sandbox)
    // The success message has an 'OK' button. If it is missing after everything has settled, the
    // outcome is still unknown and the seller presses again.
    if (!screen.queryByText('OK')) await press('Simpan')
    await press('OK')

    await routeOpens('Product')
    expect(parentOf(instantProduct()).description).toBe('Kirim nama\r\nserver')
    expect(bodiesTo(MP_PRODUCT_UPDATE)).toHaveLength(posts)
  },
  30_000,
)

// The seller first saves 'Tutup' and 1000 without learning that they were stored, then returns to
// 'Buka' and the old price. These equal what the editor loaded at the start, so comparing with
// that alone would find nothing to send.
test('what is put right after a save without an answer is sent, but goods that were sold stay sold', async () => {
  const product = add('Satu')
  const {price} = product
  parentOf(product).description = 'Buka'

  async function enter(description: string, price: number) {
    await type('Masukkan Deskripsi', description)
    await openVariation(1)
    await type('Harga', String(price))
    await press('Simpan Variasi')
    await pressBackKey()
  }

  await openEditor(sellersInstantId)
  await enter('Tutup', 1000)
  UNSEEN.forEach(fault => sandbox.fail(fault))
  await press('Simpan')
  await screen.findByText(/mungkin sudah tersimpan/)
  await settle(sandbox)
  expect(product).toMatchObject({price: 1000, parent: {description: 'Tutup'}})

  // A sale between the two saves. The later save must carry the price and description but leave
  // this 0 alone.
  product.stock = 0
  await pauseBeforeNextPress()
  await enter('Buka', price)
  sandbox.fail({path: STORE_PRODUCT_DETAIL, status: 500, times: 1})
  await press('Simpan')
  await screen.findByText(/tidak terkirim kali ini/)
  await press('Simpan')
  await screen.findByText('Produk berhasil diubah')
  expect(product).toMatchObject({price, stock: 0, parent: {description: 'Buka'}})
}, 30_000)

// The save deletes the only id that the app knew, so the product has to be found by the name of
// its new variation. The third case cuts that search as well and leaves the discovery to the next
// press, still with 1 post.
test.each([
  ['arrived', [{...UNANSWERED, afterWork: true}], 1],
  ['did not arrive', [UNANSWERED], 2],
  [
    'arrived unseen',
    [
      {...UNANSWERED, afterWork: true},
      {...NAMESAKES, cut: true, times: 1},
    ],
    1,
  ],
])(
  "a product's only variation is replaced once when the change has no answer and %s",
  async (_, faults, posts) => {
    const {catalogue} = sandbox.state
    const old = instantProduct()
    await openEditor(old.id)
    await pressVariasi()
    await enterVariation('Paket Uji')
    await press('Simpan Variasi')
    await screen.findByText('Stock : 5')
    // The old variation is the first in the list. It can be deleted only now that a second one
    // exists.
    await press('Hapus Variasi', 0)
    await press('Ya, Hapus')
    await pressBackKey()
    faults.forEach(fault => sandbox.fail(fault))
    await press('Simpan')
    await settle(sandbox)
    if (!screen.queryByText('OK')) await press('Simpan')
    await press('OK')

    await routeOpens('Product')
    expect(bodiesTo(MP_PRODUCT_UPDATE)).toHaveLength(posts)
    const siblings = [...catalogue.products.values()].filter(one => one.parent === old.parent)
    // Exactly one sibling with exactly one picture: a repeated post would show as a second
    // variation or a second picture.
    expect(siblings).toMatchObject([{name: 'Paket Uji', pictures: [expect.anything()]}])
  },
  30_000,
)

/** The server stores a new variation with its picture, but the app gets no answer. */
async function changeUnseen() {
  await openEditor(sellersInstantId)
  await pressVariasi()
  await enterVariation('Paket Uji')
  await press('Simpan Variasi')
  await pressBackKey()
  UNSEEN.forEach(fault => sandbox.fail(fault))
  await press('Simpan')
  await screen.findByText(/mungkin sudah tersimpan/)
  await settle(sandbox)
}

// The name is the same as that of the stored variation, so only the picture shows that there is
// something new to send.
test('a better picture that takes the place of one that arrived unseen is sent', async () => {
  await changeUnseen()
  await pauseBeforeNextPress()
  await openVariation(-1)
  await pressLabel('Hapus gambar 1')
  await addPhoto('file:///b.jpg')
  await press('Simpan Variasi')
  await pressBackKey()
  await press('Simpan')
  await press('OK')
  expect(JSON.stringify(bodiesTo(MP_PRODUCT_UPDATE).at(-1))).toMatch('b.jpg')
}, 30_000)

// The new description forces another post. If it carried the picture again, the variation would
// end with two.
test('a picture that arrived unseen is not sent again with the changes made since', async () => {
  await changeUnseen()
  await type('Masukkan Deskripsi', 'Baru')
  await press('Simpan')
  await press('OK')

  const added = [...sandbox.state.catalogue.products.values()].at(-1)
  expect(added).toMatchObject({name: 'Paket Uji', parent: {description: 'Baru'}})
  expect(added?.pictures).toHaveLength(1)
}, 30_000)

// The stored product's brand or server is absent from the answer, once through a list with another
// entry and once through no list at all. Both must end in a message and not in an endless spinner.
test.each([
  [MP_BRAND_LIST, [{brand_id: 1, brand_name: 'X'}]],
  [MP_SERVER_LIST, null],
])(
  'a product whose place has left the list of %s says so',
  async (path, data) => {
    sandbox.fail({path, body: {status: true, data}})
    await renderApp({as: 'seller'})
    await perform(() => pushRoute('AddProduct', {idProductEdit: sellersInstantId}))
    await screen.findByText(/^Sudah tidak ada di katalog/)
    expect(screen.queryByTestId('spinnerTI')).toBeNull()
  },
  30_000,
)

test('a form that opens during a save waits for it, unless it is for another product', async () => {
  const {products} = sandbox.state.catalogue
  const {storeId, id} = instantProduct()
  const other = [...products.values()].find(one => one.storeId === storeId && one.id !== id)
  await openEditor(sellersInstantId)
  await type('Masukkan Deskripsi', 'Baru')
  const slow = sandbox.fail({path: MP_PRODUCT_UPDATE, hold: true})
  await press('Simpan')
  // Typed while the save is under way, so it is no part of what was sent. The form opened later
  // must show 'Baru', the stored text.
  await fireEvent.changeText(screen.getByLabelText('Masukkan Deskripsi'), 'Terlambat')
  await pressBackKey()
  await press('Ya, Batalkan')
  await routeOpens('Product')
  await perform(() => pushRoute('AddProduct'))
  expect(await screen.findByRole('button', {name: 'Tambah Produk'})).not.toBeBusy()
  await perform(() => pushRoute('AddProduct', {idProductEdit: other?.id}))
  expect(await screen.findByRole('button', {name: 'Simpan', disabled: false})).not.toBeBusy()
  // This form is for the product being saved, so it stays locked until the release and then shows
  // what the save stored. The two forms opened before it are for other products and do not wait.
  await perform(() => pushRoute('AddProduct', {idProductEdit: sellersInstantId}))
  await screen.findByRole('button', {name: 'Simpan', disabled: true})
  slow.release()

  await shows('Masukkan Deskripsi', 'Baru')
  expect(screen.getByText('Produk berhasil diubah')).toBeOnTheScreen()
  expect(screen.getByRole('button', {name: 'Simpan'})).not.toBeBusy()
}, 30_000)

test("a variation keeps its own count when another's comes late", async () => {
  const first = instantProduct()
  const details = {...first, name: 'Kedua', stock: 3}
  const second = addVariation(sandbox.state, storeOf(first), parentOf(first), details)
  await openEditor(first.id)
  // Holds only the first count, which belongs to the first variation. The second variation's own
  // request is answered at once, and the late answer must not replace its 3.
  const slow = sandbox.fail({path: STORE_TOTAL_VOUCHER, hold: true, times: 1})
  await openVariation(0)
  await cancelVariation()
  await press('Ubah Variasi', 1)
  await shows('Stock Produk', '3')
  slow.release()
  await settle(sandbox)

  expect(bodiesTo(STORE_TOTAL_VOUCHER).at(-1)).toEqual({pin: '', productvariationid: second.id})
  expect(screen.getByText('Voucher kamu sisa sedikit lagi')).toBeTruthy()
  await press('Simpan Variasi')
  await screen.findByText('Stock : 3')
}, 30_000)

// The switch stays on to show the state of the variation, but the seller can no longer change it,
// and the link to the voucher codes is gone.
test('a label that was taken away is locked, with the reason', async () => {
  const standing = standingOf(sandbox.state, storeOf(instantProduct()), 'instant')
  Object.assign(standing, {status: '5', reason: 'Kode palsu'})
  await openEditor(sellersInstantId)
  await openVariation()
  await screen.findByText('Fitur Instant tokomu telah dinon-aktifkan. Kode palsu')
  expect(screen.getByRole('switch', {name: 'Instant', checked: true})).toBeDisabled()
  expect(screen.queryByText('Manage Kode Voucher →')).toBeNull()
}, 30_000)

test('a resting Proses Kilat is locked, and a deleted variation leaves the shop', async () => {
  const {products} = sandbox.state.catalogue
  const {storeId} = instantProduct()
  const first = [...products.values()].find(one => one.storeId === storeId && one.isKilat)
  if (!first) throw new Error('The demo seller has no Proses Kilat product')
  const details = {...first, name: 'Kedua', isKilat: false}
  const second = addVariation(sandbox.state, storeOf(first), parentOf(first), details)
  // Lies far enough ahead that the rest cannot end during the test.
  second.kilatRestsUntil = '2999-01-01 00:00:00'
  await openEditor(first.id)
  await openVariation(1)
  await screen.findByText('Fitur ini dapat diaktifkan kembali 1 jam setelah di nonaktifkan')
  expect(screen.getByRole('switch', {name: 'Proses Kilat'})).toBeDisabled()
  await cancelVariation()

  await press('Hapus Variasi', 0)
  await press('Ya, Hapus')
  await pressBackKey()
  await press('Simpan')
  await screen.findByText('Produk berhasil diubah')
  expect([products.has(first.id), products.has(second.id)]).toEqual([false, true])
}, 30_000)

test('a product that did not arrive can be asked for again', async () => {
  // The answer reports success but lacks nearly all of a product's details, so the app must treat
  // it as a failed load. The fault is used once, and the retry gets the real product.
  sandbox.fail({path: STORE_PRODUCT_DETAIL, body: {status: true, data: {id: 1}}, times: 1})
  await renderApp({as: 'seller'})
  await perform(() => pushRoute('AddProduct', {idProductEdit: sellersInstantId}))
  await press('Coba Lagi')
  await screen.findByText('1 Variasi')
}, 30_000)

test('the variations of a stored product can be opened once it has loaded', async () => {
  const slow = sandbox.fail({path: STORE_PRODUCT_DETAIL, hold: true})
  await renderApp({as: 'seller'})
  await perform(() => pushRoute('AddProduct', {idProductEdit: sellersInstantId}))
  const variations = await screen.findByRole('button', {name: /^Variasi/})
  expect(variations).toBeDisabled()
  slow.release()
  await waitFor(() => expect(variations).toBeEnabled())
}, 30_000)

// The link meets the editor's question, and 'Tidak' keeps the form with its variation. Once the
// session has ended, the reset must go through without a question, or a signed-out member could
// stay in the editor.
test('a link has to ask before it closes the editor, and an ended session does not', async () => {
  await openEditor(sellersInstantId)
  await pressVariasi()
  await routeOpens('AddProductVariationList')
  await perform(popToMainTabs)
  await screen.findByText(ASKS_OF_PRODUCT)
  await press('Tidak')
  await screen.findByText('1 Variasi')

  await endSession()
  await perform(() => resetRoot('BeforeAuthStack'))
  await routeOpens('Marketplace')
}, 30_000)
