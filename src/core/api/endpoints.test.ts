/*
 * Compares the app's endpoint list with the sandbox server: API paths need a route, and the two
 * default pictures need an image under `/assets`.
 */
import {createSandbox} from '../../../sandbox/createSandbox.ts'
import * as endpoints from './endpoints'
import {buildUrl} from './requestParts'

const {DEFAULT_AVATAR_IMAGE, DEFAULT_BANNER_IMAGE, ...apiPaths} = endpoints

/** The server has these endpoints, but the app never requests them. */
const NEVER_REQUESTED = [
  'MP_BANNER_BRAND',
  'MP_BUY_NOW_PAY_PROCESS',
  'STORE_NOTIFICATION_READ_ALL_NOTIFICATION',
]

const {app} = createSandbox()

// The texts must match exactly. `buildUrl` turns "./follow/add" into "/follow/add" first, so the
// route must read "/api/follow/add". A route for `ALL` methods doesn't count.
test('the sandbox has a route for every endpoint that the app requests', () => {
  const served = app.routes.filter(({method}) => method !== 'ALL').map(({path}) => path)

  const missing = Object.entries(apiPaths)
    .filter(([name]) => !NEVER_REQUESTED.includes(name))
    .filter(([, path]) => !served.includes(`/api${buildUrl(path)}`))

  expect(missing).toEqual([])
})

test.each([DEFAULT_AVATAR_IMAGE, DEFAULT_BANNER_IMAGE])('the sandbox draws %s', async path => {
  const answer = await app.request(`/assets${path}`)

  expect(answer.headers.get('Content-Type')).toMatch(/^image\//)
})
