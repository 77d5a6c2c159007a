/*
 * Renders the app over a sandbox and drives the store page as a user would, then checks the text
 * on screen and the last product query sent. The tests cover pages stacked on one another, the
 * filter sheet, failures with a retry, missing and inactive stores, and who may write to a store.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {MP_REVIEW, STORE_PRODUCT, STORE_PROFILE_SLUG} from '@/core/api/endpoints'
import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {perform, renderApp, routeOpens, type Visitor} from '@/testing/renderApp'
import {answersDrawn, settle} from '@/testing/settle'
import {setUpSandbox} from '@/testing/setUpSandbox'

const sandbox = setUpSandbox()
const SARI = 'sari-game-store'
const JURAGAN = 'juragan-mobara'

const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text))
const pressLabel = async (label: string) => fireEvent.press(await screen.findByLabelText(label))
const visit = (slug: string) => perform(() => pushRoute('Store', {slug}))
/**
 * Undefined until a product request has gone out. Filters are judged by this query rather than by
 * the drawn list.
 */
const lastQuery = () => sandbox.requestsTo(STORE_PRODUCT).at(-1)?.query
const sheetCloses = () => waitFor(() => expect(screen.queryByText('Terapkan')).toBeNull())

async function open(slug: string, as: Visitor = 'guest') {
  await renderApp({as})
  await visit(slug)
  await settle(sandbox)
}

/**
 * Types and then leaves the field, like a user who taps elsewhere; no submit event is fired.
 */
async function search(text: string) {
  const field = screen.getByPlaceholderText('Cari produk di toko ini')
  await fireEvent.changeText(field, text)
  await fireEvent(field, 'blur')
}

// The first store's failing answer is held back until another store's page is open, and must not
// disturb it. A second store then opens on top and has to start with an empty search, while going
// back must still show the empty result of the earlier search.
test('a page keeps its store and its search, whatever opens over it or answers late', async () => {
  await renderApp()
  const late = sandbox.fail({path: STORE_PROFILE_SLUG, query: {slug: 'hiu-diskon'}, hold: true})
  await visit('hiu-diskon')
  await perform(goBack)
  await visit(SARI)
  await screen.findByText('Sari Game Store')
  late.release()
  await search('tak ada & ini')
  await screen.findByText('Ooops!')

  await visit(JURAGAN)
  await screen.findByText('Juragan Mobara')
  await answersDrawn(sandbox)
  expect(lastQuery()).toMatchObject({store: JURAGAN, search: ''})

  await perform(goBack)
  expect(screen.getByRole('heading', {name: 'Sari Game Store'})).toBeOnTheScreen()
  expect(screen.getByText('Ooops!')).toBeOnTheScreen()
})

// "Termurah" is picked but not applied, so the later query must still say "terlaris". The applied
// choices go out as brand "102" and `tenmin` "1"; "Reset" turns them into "" and "0" and leaves
// the search at "a".
test('the sheet drops what was not applied, and "Reset" keeps the search', async () => {
  await open(JURAGAN)
  await search('a')
  await pressLabel('Filter')
  await pressLabel('Termurah')
  await pressLabel('Tutup')

  // Presses again until the sheet is there, in case a press comes too soon after the last closing.
  await waitFor(async () => {
    await fireEvent.press(screen.getByLabelText('Filter'))
    screen.getByText('Terapkan')
  })
  await pressLabel('Lihat Semua Brand')
  screen.getByText('Pilih Brand')
  await fireEvent.press(screen.getByRole('radio', {name: 'Naga Langit'}))
  await pressLabel('Proses Kilat')
  await press('Terapkan')
  await sheetCloses()
  expect(lastQuery()).toMatchObject({sortby: 'terlaris', brand: '102', tenmin: '1', search: 'a'})

  await pressLabel('Filter')
  await press('Reset')
  await sheetCloses()
  expect(lastQuery()).toMatchObject({brand: '', tenmin: '0', search: 'a'})
})

// `loaded` matches text that needs a successful answer: a price, or a review's age. Each endpoint
// fails once, so the retry gets through. Before it, the page must not claim that something wasn't
// found or that there is nothing yet.
test.each([
  [STORE_PROFILE_SLUG, /^Rp /],
  [STORE_PRODUCT, /^Rp /],
  [`${MP_REVIEW}/listslug`, / lalu$/],
])('a failure of %s is told as one, and can be tried again', async (path, loaded) => {
  sandbox.fail({path, status: 500, times: 1})
  await open(JURAGAN)
  if (path.startsWith(MP_REVIEW)) await press(/^Ulasan/)
  expect(screen.queryByText(/tidak ditemukan|Belum ada/)).toBeNull()

  await press('Coba Lagi')
  await waitFor(() => expect(screen.queryAllByText(loaded)).not.toEqual([]))
})

test.each([
  ['tak-ada', 'Toko tidak ditemukan'],
  ['teka-teki-toko', 'Toko sedang tidak aktif.'],
])('the page of "%s" says "%s"', async (slug, text) => {
  await open(slug)
  expect(screen.getByText(text)).toBeOnTheScreen()
})

// The "seller" visitor owns the first store, so its menu offers sharing but no chat. The second
// store belongs to someone else.
test("a member writes to a store, but not to the member's own", async () => {
  await open(SARI, 'seller')
  await pressLabel('Menu Lainnya')
  screen.getByText('Share')
  expect(screen.queryByText('Kirim pesan ke toko')).toBeNull()
  await pressLabel('Tutup')

  await visit(JURAGAN)
  await screen.findByText('Juragan Mobara')
  await pressLabel('Menu Lainnya')
  await press('Kirim pesan ke toko')
  await routeOpens('ChatDetail', {
    memberid: '8',
    receiverid: '9002',
    type: 'member',
    lastMessage: 'member',
  })
})
