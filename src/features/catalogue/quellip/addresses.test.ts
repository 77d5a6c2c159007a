/*
 * Checks how a brand's slug and id enter the address: a slash becomes `%2F` and a bare `..` is
 * dropped, so neither changes the path's depth.
 */
import {CORE_WEB} from '@/core/environment'

import {brandPageAddress} from './addresses'

test.each([
  ['Mobara-Arena', '101', 'Mobara-Arena/101'],
  ['', '', '/'],
  ['../../keluar?x=#', '1/2', '..%2F..%2Fkeluar%3Fx%3D%23/1%2F2'],
  ['..', '..', '/'],
])('the brand %p with the id %p stays inside its path', (brandSlug, brandId, path) => {
  expect(brandPageAddress({brandSlug, brandId}, {token: 'a&b', email: 'budi+1@contoh.test'})).toBe(
    `${CORE_WEB}/quellip/${path}?_token=a%26b&email=budi%2B1%40contoh.test`,
  )
})
