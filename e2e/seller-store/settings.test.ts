/*
 * Changes a store through the newer and the classic settings form, and compares the result with
 * the store in the sandbox's catalogue. Saving closes the form, so the catalogue is read after the
 * form's words have gone. The last test opens the settings as a member who has no store.
 */
import {mayReload} from '../support/links.ts'
import {expect, test} from '../support/test.ts'

const URL_FIELD = /^URL Toko/

test('the owner gives the store a new URL, a photo and a link', async ({app, page, sandbox}) => {
  await app.open({as: 'seller', path: '/?screen=MarketplaceSetting'})
  await app.sees('Info Toko', 'URL Toko dapat digunakan')
  await app.doesNotSee('Jam Operasional')
  await expect(app.field('Nomor Rekening')).toHaveValue(/^\d+$/)

  await app.fill(URL_FIELD, 'hiu-diskon')
  expect(await mayReload(page)).toBe(false)
  await app.fill(URL_FIELD, 'sari-game-store')
  // Typing the old URL back counts as no change, so the form must compare values and not just note
  // that something was typed.
  expect(await mayReload(page)).toBe(true)
  await app.fill(URL_FIELD, 'hiu-diskon')
  await app.sees('URL Toko tidak tersedia')
  await app.fill(URL_FIELD, 'toko baru')
  await app.sees('URL Toko dapat digunakan')
  const checks = sandbox.requestsTo('/store/profile/slugvalidation')
  // The blank is dropped here, so `toko baru` is checked as `tokobaru`, while the registration
  // form turns a blank into a hyphen.
  expect(checks.at(-1)?.body).toEqual({id: '1', slug: 'tokobaru'})

  await app.pickFiles('Foto Profil Toko', 'assets/icons/attach.png')
  // A `blob:` address means that the preview comes from the picked file. After saving, the logo is
  // an uploaded file's path.
  await expect(app.button('Foto Profil Toko').locator('img[src^="blob:"]')).toBeVisible()
  await app.fill('Masukkan URL Profil Instagram Anda', 'instagram.com/tokobaru')
  await app.press('Simpan')

  await app.sees('Profil toko berhasil diperbarui')
  await app.doesNotSee('Info Toko')
  expect(sandbox.state.catalogue.stores.get('1')).toMatchObject({
    slug: 'tokobaru',
    logo: expect.stringMatching(/^\/uploads\/files\//),
    isOpen: true,
  })
})

test('the owner closes the store in the classic form', async ({app, page, sandbox}) => {
  await app.open({as: 'seller', path: '/?screen=SellerSetting'})
  await app.sees('Buka')

  // A long name is cut short until it is tapped, and the caret then stands at its end.
  const name = app.field('Nama Toko')
  await name.fill('Sari Game Store Terpercaya Sejak')
  await name.blur()
  // The name has 32 characters; the field shows the first 25 and three dots.
  await expect(name).toHaveValue('Sari Game Store Terpercay...')
  // The click lands near the left edge, where the caret would normally stay. `keyboard.type`
  // writes at the caret, so ` 2019` ends up last only if the app moves it.
  await name.click({force: true, position: {x: 60, y: 10}})
  await page.keyboard.type(' 2019')
  await expect(name).toHaveValue('Sari Game Store Terpercaya Sejak 2019')

  await app.tap(page.getByRole('switch'))
  await app.sees('Tutup')
  await app.press('Simpan Perubahan')
  await app.sees('Berhasil Ubah Profil')
  await app.press('OK')
  await app.doesNotSee('Status Toko Anda')
  expect(sandbox.state.catalogue.stores.get('1')?.isOpen).toBe(false)
})

test('a member without a store is led to open one', async ({app}) => {
  await app.open({as: 'newcomer', path: '/?screen=MarketplaceSetting'})
  await app.sees('Kamu belum memiliki toko')
  await app.press('Buka Toko')
  await app.sees('Verifikasi')
})
