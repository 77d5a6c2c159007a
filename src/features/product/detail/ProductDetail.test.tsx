/*
 * Exercises the product page in the whole rendered app: failed and empty loads, reviews, drawn
 * fields, long texts, the wishlist, sharing and reports. The sandbox answers from its own data
 * until a test replaces an answer with `sandbox.fail`, which also serves successful answers here
 * through its `body`. A replacement is set before the step that sends the request it is meant for.
 */
import {fireEvent, screen, waitFor, within} from '@testing-library/react-native'
import {Share} from 'react-native'

import {
  MP_PRODUCT,
  MP_PRODUCT_RELEVAN,
  MP_REVIEW,
  MP_WISHLIST_ADD,
  MP_WISHLIST_DELETE,
} from '@/core/api/endpoints'
import {goBack, pushRoute} from '@/core/navigation/openRoute'
import {perform, pressBackKey, renderApp, routeOpens, type Visitor} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'

const sandbox = setUpSandbox()
const ID = '10001'
const MORE = 'Tampilkan lebih banyak'

const press = async (text: string) => fireEvent.press(await screen.findByText(text))
const pressLabel = async (label: string) => fireEvent.press(await screen.findByLabelText(label))

/** The server answers with a product that has only these fields. */
const serve = (fields: object, status = true) =>
  sandbox.fail({
    path: MP_PRODUCT,
    query: {id: ID},
    body: {status, data: [{variation_id: ID, ...fields}]},
  })

/**
 * The answer is tied to one `productid`, so two open products can have different reviews. The
 * rating '9' is beyond the scale, and the page draws it as 5 of 5 stars.
 */
const serveReviews = (productid: string, ...texts: string[]) =>
  sandbox.fail({
    path: MP_REVIEW,
    query: {productid},
    body: {status: true, data: texts.map(text => ({review_description: text, review_rating: '9'}))},
  })

/**
 * Waits for the heading that `FurtherSections` draws in the last step of the page, so a test
 * starts with all sections mounted.
 */
async function openProduct(as: Visitor = 'guest', productid = ID) {
  await renderApp({as})
  await perform(() => pushRoute('ProductDetail', {productid}))
  await screen.findByText('Product relevan')
}

test('a failed load offers another try, and only an empty answer reads as a deleted product', async () => {
  await renderApp()
  // `times: 1` fails the first request only, so the retry gets the product.
  sandbox.fail({path: MP_PRODUCT, query: {id: ID}, status: 500, times: 1})
  await perform(() => pushRoute('ProductDetail', {productid: ID, slug: ''}))
  await press('Coba Lagi')
  await screen.findByText('Informasi Produk :')

  // The unknown slug wins over the id, so no product is found.
  await perform(() => pushRoute('ProductDetail', {productid: ID, slug: 'tiada'}))
  await screen.findByText('Produk tidak ditemukan atau telah dihapus')
  expect(sandbox.requestsTo(MP_PRODUCT).at(-1)?.query).toEqual({id: '', slug: 'tiada'})
  await press('Kembali')
  await screen.findByText('Informasi Produk :')
})

test('reviews and relevant products that failed to load are not none', async () => {
  for (const path of [MP_REVIEW, MP_PRODUCT_RELEVAN]) sandbox.fail({path, status: 500, times: 1})
  await openProduct()
  await press('Ulasan')
  const retries = await screen.findAllByText('Coba Lagi')
  expect(retries).toHaveLength(2)

  serveReviews(ID, 'Ulasan A')
  // Each button belongs to its own section, so both must be pressed before none is left.
  for (const retry of retries) await fireEvent.press(retry)
  await screen.findByText('Ulasan A')
  await waitFor(() => expect(screen.queryByText('Coba Lagi')).toBeNull())
})

test('a product keeps its own reviews when another was opened on top of it', async () => {
  serveReviews(ID, 'Ulasan A')
  serveReviews('10002', 'Ulasan B')
  await openProduct()
  await perform(() => pushRoute('ProductDetail', {productid: '10002'}))
  await waitFor(() => expect(sandbox.requestsTo(MP_REVIEW)).toHaveLength(2))
  await press('Ulasan')
  await screen.findByText('Ulasan B')

  await perform(goBack)
  await press('Ulasan')
  await screen.findByText('Ulasan A')
  expect(screen.queryByText('Ulasan B')).toBeNull()
  expect(screen.getByLabelText('5 dari 5 bintang')).toBeTruthy()
})

// The first case has no `store_status` and reads as a closed store. Its percentage of 12.7 is cut
// to 12, while the rating of 4.66 is rounded to 4.7. In the second, a `master_percentage` of 0
// hides `master_price_text` although one was served, and the missing rating reads 0.0.
test.each([
  {
    fields: {master_percentage: '12.7', master_price_text: '9.000', product_rating: '4.66'},
    shows: ['12%', 'Rp 9.000,-', '4.7', '4/5', '4.00 rating toko', 'Toko Sedang Libur'],
    hides: [/10 menit/],
  },
  {
    fields: {
      master_percentage: '0',
      master_price_text: '9.000',
      service_time: '5 menit',
      store_status: '1',
    },
    shows: ['0.0', '± 5 menit pesanan diproses'],
    hides: ['Rp 9.000,-', 'Toko Sedang Libur'],
  },
  {
    fields: {status_product_instant: '1', variation_tenmin_status: 'Aktif'},
    shows: [/^Produk diterima dalam 10 menit/],
    hides: [/pesanan diproses/],
  },
])('$fields is drawn, whatever the status of the answer', async ({fields, shows, hides}) => {
  // A `status` of false goes with every case: the page goes by the record in `data` and must not
  // take this for a missing product.
  serve(fields, false)
  await openProduct()
  const page = within(screen.getByTestId('productPageTI'))

  for (const text of shows) expect(page.getAllByText(text)).not.toHaveLength(0)
  for (const text of hides) expect(page.queryByText(text)).toBeNull()
})

test('only a text that fills its box gets the link, and its sheet has all of it', async () => {
  // Satu and Dua are parted only by a line break, which the text matcher treats as a space. The 80
  // paragraphs push the last one out of the preview.
  const description = `<p>Satu<br>Dua</p>${'<p>Baris</p>'.repeat(80)}<p>Akhir</p><script>x</script>`
  serve({description, trading_description: 'Bayar'})
  await openProduct()
  // The test renderer measures nothing, so the height comes from a made-up layout event.
  const layOut = (height: number) =>
    fireEvent(screen.getByTestId('htmlPreviewTI'), 'layout', {nativeEvent: {layout: {height}}})

  await layOut(9999)
  await press('Cara Trading')
  await layOut(20)
  expect(screen.queryByText(MORE)).toBeNull()

  // No new layout event is sent here. The link must come from the 9999 measured for this text, not
  // from the 20 of the other tab.
  await press('Deskripsi')
  expect(screen.getByText('Satu Dua')).toBeTruthy()
  expect(screen.queryByText('Akhir')).toBeNull()
  await press(MORE)
  await screen.findByText('Akhir')
  expect(screen.queryByText('x')).toBeNull()
})

test('the heart and the viewer each save for themselves, and a refusal changes neither', async () => {
  await openProduct('newcomer')
  // Refuses the first save only, so the later one from the viewer goes through.
  sandbox.fail({path: MP_WISHLIST_ADD, body: {status: false, data: []}, times: 1})
  await pressLabel('Simpan ke Wishlist')
  await waitFor(() => expect(sandbox.requestsTo(MP_WISHLIST_ADD)).toHaveLength(1))
  await waitFor(() => expect(screen.getByLabelText('Simpan ke Wishlist')).toBeEnabled())

  await pressLabel('Perbesar gambar 1')
  await press('Tambahkan ke wishlist')
  await screen.findByText('Hapus dari wihslist')
  await pressLabel('Tutup')
  // The viewer has saved the product, but the heart on the page keeps its own state until the page
  // is opened anew.
  expect(screen.getByLabelText('Simpan ke Wishlist')).toBeTruthy()

  // A page that opens anew shows that the product is on the wishlist.
  await perform(goBack)
  await perform(() => pushRoute('ProductDetail', {productid: ID}))
  await pressLabel('Hapus dari Wishlist')
  await press('Ya, Hapus')
  await screen.findByLabelText('Simpan ke Wishlist')
  expect(sandbox.requestsTo(MP_WISHLIST_DELETE)).toHaveLength(1)
})

test('a seller has no heart on their own product, and the card follows the owner online', async () => {
  serve({store_id: '1', member_code: 'M7'})
  await openProduct('seller')
  await waitFor(() => expect(screen.queryByLabelText('Simpan ke Wishlist')).toBeNull())

  expect(screen.getByText('Offline')).toBeTruthy()
  // The path ends in the `member_code` served above. The card changes without a reload of the
  // page.
  sandbox.documents.set('online-status/M7', {online: true})
  await screen.findByText('Online')
})

test('a link that cannot be shortened is shared as it is, and frees the button', async () => {
  const sheet = jest
    .spyOn(Share, 'share')
    .mockResolvedValue({action: 'sharedAction', activityType: undefined})
  sandbox.fail({path: '/services/links', status: 500})
  await openProduct()
  await pressLabel('Bagikan')

  await waitFor(() => expect(sheet).toHaveBeenCalledTimes(1))
  expect(JSON.stringify(sheet.mock.calls)).toContain(`?type=product-productid&value=${ID}`)
  await waitFor(() => expect(screen.getByLabelText('Bagikan')).toBeEnabled())
})

test('a report needs a reason and the declaration, and ends in thanks', async () => {
  await openProduct('buyer')
  await pressLabel('Laporkan produk')
  const reason = await screen.findByPlaceholderText('Masukkan alasan...')
  const send = () => screen.getByLabelText('Kirim')
  const tick = () => fireEvent.press(screen.getByRole('checkbox'))

  // Spaces don't count as a reason, so the ticked box alone is not enough.
  await fireEvent.changeText(reason, '  ')
  await tick()
  expect(send()).toBeDisabled()
  await fireEvent.changeText(reason, 'Palsu')
  // This second press clears the box: now the reason is there and the declaration is missing. The
  // third press sets it again.
  await tick()
  expect(send()).toBeDisabled()
  await tick()
  await fireEvent.press(send())

  await screen.findByText('Terima kasih atas laporannya')
  await pressBackKey()
  await routeOpens('ProductDetail')
})
