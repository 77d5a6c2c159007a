/*
 * Fills in the product editor for tests that start from different screens. The steps for a
 * variation leave the stock open, because it is either typed or comes from codes.
 */
import type {AppDriver} from '../support/AppDriver.ts'

type Place = Record<'Kategori' | 'Brand' | 'Server' | 'Group', string | RegExp>

export async function describeProduct(app: AppDriver, place: Place) {
  await app.fill('Masukkan Nama Produk', 'Produk uji')
  await app.fill('Masukkan Deskripsi', 'Dikirim hari ini')
  // Goes through the levels in the order the caller wrote them, so Kategori has to stand before
  // Brand, Server and Group. Each level is opened, chosen and confirmed before the next.
  for (const [level, name] of Object.entries(place)) {
    await app.press(level)
    await app.tap(app.page.getByRole('radio', {name}).first())
    await app.press(`Pilih ${level}`)
  }
}

export async function addPicture(app: AppDriver) {
  await app.pickFiles('Tambah Foto', 'assets/illustrations/variationNoData.png')
}

/** Starts on the list of variations, and fills in everything but the stock. */
export async function beginVariation(app: AppDriver, name: string) {
  await app.press('Tambah Variasi')
  await app.press('Buat nama sendiri')
  await app.fill('Tambahkan nama produk', name)
  await app.fill('Harga', '10000')
  await addPicture(app)
}
