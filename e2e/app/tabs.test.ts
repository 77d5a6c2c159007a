/*
 * Opens one product in four tabs of the same browser context, which share its storage and thus the
 * buyer's session. It then checks that the cart works and that each message is shown by a single
 * tab.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {demoGoods} from '../../sandbox/cart/seed.ts'
import {AppDriver} from '../support/AppDriver.ts'
import {expect, test} from '../support/test.ts'
import {bringBack, putAway} from '../support/tray.ts'

test('with four tabs open, the shop works, and one of them tells of each message', async ({
  app,
  page,
  sandbox,
}) => {
  const path = `/?screen=ProductDetail&slug=${demoGoods.plain.slug}`
  sandbox.state.cart.fill(demoAccounts.buyer.id, [])
  await app.open({as: 'buyer', path})
  await app.sees('Beli Langsung')
  await putAway(app)

  const tabs = [app]
  while (tabs.length < 4) {
    const tab = new AppDriver(await page.context().newPage(), sandbox)
    await tab.page.goto(sandbox.url + path)
    await tab.sees('Beli Langsung')
    await putAway(tab)
    tabs.push(tab)
  }

  await bringBack(app)
  await app.press('Tambah ke keranjang')
  await app.sees('Lihat Keranjang')

  await putAway(app)
  const shown = () => Promise.all(tabs.map(tab => tab.page.evaluate('tray.length')))
  sandbox.push({title: 'Toko A', body: 'Halo'})
  await expect.poll(shown).toEqual([1, 0, 0, 0])

  // The next tab takes over.
  const count = sandbox.requestsTo('/services/push').length + 1
  // The first tab was the one that showed the message. It also leaves the list, because evaluate
  // would fail on a closed page.
  await app.page.close()
  tabs.shift()
  await app.sent('/services/push', {count})
  sandbox.push({title: 'Toko A', body: 'Masih ada?'})
  // Any of the three remaining tabs may take over, so the counts are sorted: [0, 1, 0] passes as
  // [0, 0, 1].
  await expect.poll(async () => (await shown()).sort()).toEqual([0, 0, 1])
})
