/*
 * Removes products from a member's wishlist and takes one from there to the cart and to its page.
 * The first test starts with three products and removes two through the app, then empties the list
 * in the sandbox.
 */
import {expect, test} from '../support/test.ts'

test('a member removes two products at once, and the last one elsewhere', async ({
  app,
  sandbox,
}) => {
  await app.open({as: 'buyer'})
  await expect(app.testId('headerWishlistTI')).toHaveText('3')
  await app.tap(app.testId('headerWishlistTI'))

  await app.press('Atur')
  await app.press(/^Pilih /, {nth: 0})
  await app.press(/^Pilih /, {nth: 1})
  await app.press('Hapus 2 Produk')
  await app.sees('Yakin untuk menghapus 2 item ini?')
  await app.press('Ya, Hapus')
  await app.sees('Sukses menghapus dari wishlist', 'Atur', 'Stok tidak tersedia')
  await expect(app.testId('wishlistItemTI')).toHaveCount(1)

  // The page isn't told of this change, as if the last product had been removed on another device.
  // Only the reload can bring the empty list.
  sandbox.state.product.wishlists.clear()
  await app.press('Muat ulang')
  await app.sees('Tidak ada Wishlist')
  await app.doesNotSee('Atur')
})

test('a kept product goes into the cart, and its row opens its page', async ({app, page}) => {
  await app.open({as: 'buyer', path: '/?screen=Wishlist'})
  await app.press('Tambah ke Keranjang')
  await app.press('Lihat Keranjang')
  await app.sees(/^Voucher 10\.000 Termurah/)
  await expect(page).toHaveURL(/screen=Cart/)

  await page.goBack()
  await app.press('Mobil Liar Pantura')
  await app.sees('Detail Produk', /^Mobil Liar Pantura 530 Kredit/)
})
