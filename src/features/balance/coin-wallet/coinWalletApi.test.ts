/*
 * Checks that a top-up that cannot be signed is answered with a plain failure and that no request
 * leaves the app.
 */
import {setUpSandbox} from '@/testing/setUpSandbox'

import {fetchSnapUrlTopUp} from './coinWalletApi'

// Replaces one constant and keeps the others real.
jest.mock('@/core/environment', () => ({
  ...jest.requireActual('@/core/environment'),
  TOPUP_KEY: '',
}))

const sandbox = setUpSandbox()

test('a build without a key signs nothing, and sends no top-up', async () => {
  const answer = await fetchSnapUrlTopUp({id: '1', total: 50_000, memberid: '7'})
  expect(answer).toEqual({status: false})
  expect(sandbox.requests).toEqual([])
})
