/*
 * Drives the buyer's profile form through a full edit, a refused save and two cases of its
 * drop-down lists. The tests open the screen by its address, so none needs what another one saved.
 * The first follows an edit from the fields to the body sent to the server, and on to the name
 * shown under Akun; the other two stay on the form.
 */
import {mayReload} from '../support/links.ts'
import {expect, test} from '../support/test.ts'

const UPDATE = '/feed/profile/update'

test('a member born in 1985 edits the whole profile', async ({app, page}) => {
  await app.open({as: 'buyer', path: '/?screen=EditProfile'})
  await expect(app.button('Simpan')).toBeDisabled()
  await app.fill('Nama', 'Budi Baru')
  expect(await mayReload(page)).toBe(false)
  // Typing the old name back makes the page reloadable again, so what counts is a difference in
  // value, not that a key was pressed.
  await app.fill('Nama', 'Budi Santoso')
  expect(await mayReload(page)).toBe(true)
  await app.fill('Nama', 'Budi Baru')
  await app.fill('Username', '@budi.baru')
  await app.press(/^Tanggal Lahir/)
  await app.press(/pilih tahun/)
  for (const step of ['1985', 'Maret', '7 Maret 1985', 'Pilih']) await app.press(step)
  await app.press(/^Negara/)
  await app.press('Jepang')
  await app.press('Kota')
  await app.press('Osaka')
  // The picked PNG has to arrive as image/jpeg in the body below.
  await app.pickFiles('Ganti Banner', 'assets/illustrations/variationNoData.png')
  await expect(page.locator('img[src^="blob:"], img[src^="data:image/jpeg"]')).toBeVisible()
  await app.fill('Masukkan URL Situs Web Anda', 'https://budi.contoh.test')
  await app.press('Simpan')

  await app.sees('Profil berhasil diperbarui')
  await app.doesNotSee('Simpan')
  const {body} = await app.sent(UPDATE)
  expect(body).toMatchObject({
    name: 'Budi Baru',
    username: 'budi.baru',
    birthdate: '07-03-1985',
    country: 'Jepang',
    city: 'Osaka',
    cover: {type: 'image/jpeg'},
    'sosmed[website]': 'https://budi.contoh.test',
  })
  // Only the banner was replaced, so the body must leave the photo out.
  expect(body).not.toHaveProperty('photo')
  await app.openTab('Akun')
  await app.sees('Budi Baru')
})

test('a refused save keeps the edits, and a tap beside a list closes it', async ({app}) => {
  await app.open({as: 'buyer', path: '/?screen=EditProfile'})
  await app.fill('Nama', ' ')
  await app.press('Simpan')
  await app.sees('Perubahan profilmu belum disimpan. Nama wajib diisi')
  await expect(app.field('Nama')).toHaveValue(' ')

  await app.press(/^Negara/)
  await app.sees('Jepang')
  await app.tap(app.text(/^Perbarui data-data/))
  await app.doesNotSee('Jepang')
})

test('a list that opens at the lower edge comes into sight', async ({app}) => {
  await app.open({as: 'buyer', path: '/?screen=EditProfile'})
  const country = app.testId('FilterDropdownTI').first()
  // With the field at the lower edge, a list that merely opened below it would stay out of sight.
  await country.evaluate(field => field.scrollIntoView({block: 'end'}))
  await app.tap(country)

  await expect(app.text('Jepang')).toBeInViewport()
})
