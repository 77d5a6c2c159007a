/*
 * Takes a seller through making and changing products with variations, and checks the result in
 * the sandbox or, for a new code, as the buyer who receives it. An edit is kept in steps: a
 * variation is saved to the product's draft, and the product is stored by a last press. The tests
 * follow both levels, with what Back, a reload or a cancelled variation may discard.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {rowOf} from '../../sandbox/catalogue/model.ts'
import {codesInStock} from '../../sandbox/orders/codeStock.ts'
import {sellersInstantId} from '../../sandbox/seller-products/demoCodes.ts'
import {choose, payWithPin, writeNote} from '../cart/paymentSteps.ts'
import {mayReload, pressBrowserBack} from '../support/links.ts'
import {expect, test} from '../support/test.ts'
import {addPicture, beginVariation, describeProduct} from './editorSteps.ts'

/**
 * The pattern for Group fits any name that isn't empty, so the first group offered is taken.
 */
const VOUCHERS = {Kategori: 'Voucher', Brand: 'Mobara Arena', Server: 'Semua Server', Group: /./}
const ASKS_OF_PRODUCT = 'Apakah kamu yakin ingin membatalkan pembuatan produk?'

test('a seller adds a plain and an Instant variation, and a buyer gets its code', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({as: 'seller', path: '/?screen=AddProduct'})
  await describeProduct(app, VOUCHERS)
  await app.press('Variasi')
  await beginVariation(app, 'Paket Biasa')
  await app.fill('Stock Produk', '5')
  // One below the minimum of 100, so the variation can't be saved until the price is raised.
  await app.fill('Harga', '99')
  await app.sees('Harga minimal Rp. 100,00')
  await expect(app.button('Simpan Variasi')).toBeDisabled()
  await app.fill('Harga', '10000')
  await app.press('Simpan Variasi')
  await app.sees('Variasi 1', 'Rp10.000', 'Stock : 5')

  await beginVariation(app, 'Paket Kode')
  await app.press('Instant')
  await app.press('Lanjut')
  await app.press('+ Tambah Kode')
  await app.fill(/^Penulisan lebih/, 'RAHASIA-1\nRAHASIA-2')
  await app.press('Periksa Jumlah Kode')
  await app.press('Masukkan 2 Data')
  await app.sees('List Kode Voucher')
  await app.press('Kembali')
  await app.sees('Voucher kamu sisa sedikit lagi')
  await app.press('Simpan Variasi')
  // Counting starts at 0, so this reopens the second variation, the one with codes.
  await app.press('Ubah Variasi', {nth: 1})
  // Nobody typed this stock: it is the number of codes entered, here two.
  await expect(app.field('Stock Produk')).toHaveValue('2')
  // The codes belong to a draft that isn't stored yet, and still must not be written to the
  // address or localStorage.
  expect(await page.evaluate(() => location.href + JSON.stringify(localStorage))).not.toContain(
    'RAHASIA',
  )
  await app.press('Simpan Variasi')
  await app.sees('Stock : 2')
  await app.press('Kembali')
  await app.sees('2 Variasi')
  // The screen of codes is gone, so now the editor itself has to warn before a reload.
  expect(await mayReload(page)).toBe(false)
  await app.press('Tambah Produk')
  await expect(page).toHaveURL(`${sandbox.url}/`)

  // The variation with codes was saved second, so it is the last product in the sandbox.
  const added = [...sandbox.state.catalogue.products.values()].at(-1)
  expect(added && codesInStock(sandbox.state, added)).toEqual(['RAHASIA-1', 'RAHASIA-2'])
  await app.open({as: 'buyer', path: '/?screen=ListSearchProduct&searchQuery=Paket Kode'})
  await app.press('Sari Game Store')
  await app.sees('Dikirim hari ini')
  await app.press('Beli Langsung')
  await writeNote(app, 'Untuk adik')
  await choose(app, 'Do Zevi')
  await payWithPin(app, demoAccounts.buyer.pin)
  await app.press('Cek Transaksi')
  await app.press('Paket Kode')
  await app.press(/Lihat Voucher/)
  // One piece was bought, so the buyer gets the first code and must not see the second.
  await app.sees('RAHASIA-1')
  await app.doesNotSee('RAHASIA-2')
})

test("the browser's Back and its reload ask before they lose anything", async ({app, page}) => {
  await app.open({as: 'seller', path: '/?screen=Product'})
  await app.press('. . .')
  await app.press('Ubah Produk')
  await app.sees('Group')
  await app.fill('Masukkan Deskripsi', 'Baru')
  await app.press('Variasi')
  await app.press('Tambah Variasi')
  await app.sees('Variasi 2')

  await page.goBack()
  await app.sees('Apakah kamu yakin ingin membatalkan pembuatan variasi?')
  await app.press('Ya, Batalkan')
  // Cancelling ends the new variation only. The product's draft lives on, which is why the next
  // steps back still find it and ask again.
  await expect(page).toHaveURL(/AddProductVariationList$/)
  await page.goBack()
  await app.sees('1 Variasi')
  await page.goBack()
  await app.sees(ASKS_OF_PRODUCT)
  await app.press('Tidak')
  await expect(app.field('Masukkan Deskripsi')).toHaveValue('Baru')

  await app.press('Variasi')
  await app.sees('Variasi 1')
  // The listener is set before the reload, and both are awaited together: the reload can't go on
  // until the browser's question has been accepted.
  const question = page.waitForEvent('dialog').then(dialog => dialog.accept())
  await Promise.all([question, page.reload()])
  await expect(page).toHaveURL(/screen=Product$/)
})

test("after a stored change the browser's Back leads to the new list", async ({app, page}) => {
  await app.open({as: 'seller', path: '/?screen=Product'})
  for (const step of ['. . .', 'Ubah Produk']) await app.press(step)
  // Waits until the product can be saved, so that the steps below don't start on a form that is
  // still loading.
  await expect(app.button('Simpan')).toBeEnabled()
  for (const step of ['Variasi', 'Ubah Variasi']) await app.press(step)
  await app.fill('Harga', '4321')
  for (const step of ['Simpan Variasi', 'Kembali', 'Simpan']) await app.press(step)
  await app.sees('Update Produk')

  // The list must show the new price, and Back must not lead into the editor of the product just
  // stored.
  await pressBrowserBack(page)
  await app.sees('Rp 4.321')
  await expect(page).toHaveURL(/screen=Product$/)
})

test('a seller swaps a picture and stocks a code of a stored variation', async ({app, sandbox}) => {
  const product = rowOf(sandbox.state.catalogue.products, sellersInstantId)
  // Read before the edit, because product is the sandbox's own row and its stock is compared again
  // at the end.
  const {stock, pictures} = product
  await app.open({as: 'seller', path: `/?screen=AddProduct&idProductEdit=${product.id}`})
  await expect(app.button('Simpan')).toBeEnabled()
  await app.press('Variasi')
  await app.press('Ubah Variasi')
  // Deletes from the last picture down to the second, so the numbers of those still to go don't
  // shift. With three pictures it presses 3, then 2, and keeps the first.
  for (let left = pictures.length; left > 1; left--) await app.press(`Hapus gambar ${left}`)
  await addPicture(app)

  await app.press('Manage Kode Voucher →')
  await app.givePin(demoAccounts.seller.pin)
  await app.press('+ Tambah Kode')
  await app.fill(/^Penulisan lebih/, 'KODE-BARU')
  await app.press('Periksa Jumlah Kode')
  await app.press('Masukkan 1 Data')
  await app.sees('TOTAL VOUCHER TERSEDIA')
  await app.press('Kembali')
  await expect(app.field('Stock Produk')).toHaveValue(String(stock + 1))
  await app.press('Simpan Variasi')
  // Reopens the variation to see that the draft kept the new count, then cancels. Cancelling must
  // not take the stored code off the stock again.
  await app.press('Ubah Variasi')
  await expect(app.field('Stock Produk')).toHaveValue(String(stock + 1))
  await app.press('Kembali')
  await app.press('Ya, Batalkan')
  await app.sees(`Stock : ${stock + 1}`)
  await app.press('Kembali')
  await app.press('Simpan')
  await app.sees('Update Produk', 'Produk berhasil diubah')

  expect(product.stock).toBe(stock + 1)
  // The first picture keeps its path, and the added one has been uploaded and got a path of its
  // own.
  expect(product.pictures).toEqual([pictures[0], expect.stringMatching(/^\/uploads/)])
})
