import {expect, test} from '../support/test.ts'

test('the title names the page in front, and "Lihat semua" its section', async ({app, page}) => {
  await app.open({as: 'seller'})
  await expect(page).toHaveTitle('Marketplace · Nuvexa')
  await expect(page.getByRole('main')).toHaveCount(1)

  await app.press('Lihat semua Game Populer')
  await expect(page).not.toHaveTitle('Marketplace · Nuvexa')
  await app.back()
  await expect(page).toHaveTitle('Marketplace · Nuvexa')

  // The title names the page itself, neither a tab inside it nor the stack around it.
  await app.openTab('Chat')
  await expect(page).toHaveTitle('Percakapan · Nuvexa')
  await app.openTab('Akun')
  await app.press('Toko Saya')
  await app.press('Produk Saya')
  await expect(page).toHaveTitle('Produk · Nuvexa')
})
