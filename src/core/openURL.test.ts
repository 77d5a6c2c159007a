/*
 * Runs both URL openers against a mocked `Linking` and checks which URLs reach the phone and which
 * snackbar text follows. `openURL` needs a known scheme and a phone that reports a handler, while
 * `openPaymentLink` goes ahead even when `canOpenURL` answers false. The mock is cleared where
 * calls are counted, so that earlier rows don't add to them.
 */
import {Linking} from 'react-native'

import {openPaymentLink, openURL} from './openURL'
import {aSnackbar} from './snackbar'
import {readCell} from './state/cells'

// In the fifth row "https:" comes only at the end, so a pattern without its `^` would let the
// script through.
test.each([
  ['https://nuvexa.example/help', true, true],
  ['mailto:support@nuvexa.example', true, true],
  ['market://details?id=com.nuvexa.apps', false, false],
  ['javascript:alert(1)', true, false],
  [' javascript:alert(1)//https:', true, false],
  ['intent://scan/#Intent;end', true, false],
])('%s, handled by the phone: %s, opens: %s', async (url, hasHandler, opens) => {
  jest.mocked(Linking.canOpenURL).mockResolvedValue(hasHandler)
  jest.mocked(Linking.openURL).mockClear()

  await openURL(url)

  expect(Linking.openURL).toHaveBeenCalledTimes(opens ? 1 : 0)
  expect(readCell(aSnackbar)?.text).toBe(opens ? undefined : `can't open ${url}`)
})

const WALLET = 'intent://pay?id=1#Intent;scheme=dompet;package=id.dompet;S.browser_fallback_url='

// In the first row, `scheme=dompet` replaces "intent", and after that attempt fails, the decoded
// https fallback follows. An http fallback, a script scheme or a missing scheme adds no attempt.
test.each([
  [`${WALLET}https%3A%2F%2Fdompet.test%2F1;end`, ['dompet://pay?id=1', 'https://dompet.test/1']],
  [`${WALLET}http%3A%2F%2Fdompet.test;end`, ['dompet://pay?id=1']],
  ['intent:alert(1)#Intent;scheme=javascript;end', []],
  ['intent://scan/#Intent;package=id.dompet;end', []],
])('without its app, %s tries %j', async (url, tried) => {
  jest.mocked(Linking.openURL).mockClear().mockRejectedValue(new Error('No Activity found'))

  expect(await openPaymentLink(url)).toBe(false)
  expect(jest.mocked(Linking.openURL).mock.calls.flat()).toEqual(tried)
})

test.each([
  ['dompet://pay?id=1', true, true],
  ['dompet://pay?id=1', false, false],
  ['https://bayar.contoh.test/1', true, true],
  ['file:///data/data/com.nuvexa.apps/x', true, false],
  ['CONTENT://contacts/1', true, false],
  ['data:text/html,x', true, false],
  ['java\nscript:alert(1)', true, false],
  ['', true, false],
])('the payment link %j, app installed: %s, opens: %s', async (url, isInstalled, opens) => {
  // As Android answers for a scheme that the manifest does not list.
  jest.mocked(Linking.canOpenURL).mockResolvedValue(false)
  jest.mocked(Linking.openURL).mockImplementation(async () => {
    if (!isInstalled) throw new Error('No Activity found')
  })

  expect(await openPaymentLink(url)).toBe(opens)
  expect(readCell(aSnackbar)?.text).toBe(opens ? undefined : 'Tidak bisa membuka aplikasi')
})
