/*
 * Gives a store a series of withdrawals, lets the second page of its history fail once, and
 * scrolls on to the oldest movement.
 */
import {demoAccounts} from '../../sandbox/account/demoAccounts.ts'
import {setBalance, storeAccount} from '../../sandbox/balance/ledger.ts'
import {expect, test} from '../support/test.ts'

const HISTORY = '/marketplace/saldo'

test('a seller scrolls past a page that failed to the oldest movement', async ({
  app,
  page,
  sandbox,
}) => {
  const {ledger, catalogue} = sandbox.state
  const store = [...catalogue.stores.values()].find(
    ({ownerId}) => ownerId === demoAccounts.seller.id,
  )
  // The store pays out 1.000, 2.000, … 25.000 rupiah.
  let balance = 10_000_000
  // Step 0 only sets the opening balance of 10.000.000. The next steps lower it to 9.999.000, then
  // 9.997.000 and so on, so the payout of 25.000 is the newest.
  for (let step = 0; step <= 25; step++) {
    balance -= step * 1_000
    setBalance(ledger, storeAccount(store?.id ?? ''), balance)
  }
  sandbox.fail({path: HISTORY, query: {sorter: 'withdraw', page: '2'}, status: 500, times: 1})

  await app.open({as: 'seller', path: '/?screen=SellerBalanceHistory'})
  await app.press('Dana Keluar')
  await app.sees('Rp. -25.000,-', 'Penarikan Saldo oleh Admin')
  await app.doesNotSee('Penjualan Produk')

  const scrollTo = (text: string) =>
    expect(async () => {
      await page.mouse.wheel(0, 1500)
      await expect(app.text(text)).toBeVisible({timeout: 300})
    }).toPass()
  // The wheel scrolls whatever lies under the mouse, so the pointer has to be over the list first.
  await app.testId('movementListTI').hover()
  await scrollTo('Coba Lagi')
  await app.press('Coba Lagi')
  await scrollTo('Rp. -1.000,-')

  const asked = sandbox.requestsTo(HISTORY).filter(({query}) => query.sorter === 'withdraw')
  // Page 2 appears twice, for the failure and its retry. Page 1 is not loaded again.
  expect(asked.map(({query}) => query.page)).toEqual(['1', '2', '2', '3'])
})
