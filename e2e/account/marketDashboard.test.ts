/*
 * Takes a member without a PIN through its activation in the wallet. Before it "Withdrawal" is
 * missing; afterwards the wallet's actions are there and the button "Aktifkan" is gone.
 */
import {expect, test} from '../support/test.ts'
import {createPin, openWallet} from './accountSteps.ts'

test('a newcomer activates the PIN, and the wallet opens', async ({app}) => {
  await app.open({as: 'newcomer', switches: {REVAMP_MARKETPLACE: true}})
  await openWallet(app)
  await app.sees('Saldo', 'Do Zevi', 'Nu Poin')
  await app.doesNotSee('Withdrawal')

  await app.press('Aktifkan')
  await createPin(app, '246810')
  await app.sees('Aktivasi PIN Anda Berhasil.')
  // The PIN is typed twice, and both entries go to the server in one request.
  expect((await app.sent('/marketplace/pin/UPDATE')).body).toEqual({pin: '246810', repin: '246810'})

  await app.press('OK')
  await app.sees('Withdrawal', 'TopUp', 'History')
  await app.doesNotSee('Aktifkan')
})
