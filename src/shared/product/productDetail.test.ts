/*
 * Checks when a product requested ahead serves its page, and which touches request one. The tests
 * set `performance.now` themselves, so they cross the time limits without waiting.
 */
import {waitFor} from '@testing-library/react-native'

import {MP_PRODUCT} from '@/core/api/endpoints'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {askAhead, askForPage, askOnTouch} from './productDetail'

const sandbox = setUpSandbox()

// The limit is 1000 ms: 900 is within it and 1100 is past it. Another slug doesn't match at any
// time.
test.each([
  {touched: 'a', opened: 'a', afterMs: 900, shows: 'early'},
  {touched: 'a', opened: 'a', afterMs: 1100, shows: 'late'},
  {touched: 'a', opened: 'b', afterMs: 100, shows: 'late'},
])(
  'the page of $opened, $afterMs ms after a touch on $touched, shows the $shows answer',
  async ({touched, opened, afterMs, shows}) => {
    const clock = jest.spyOn(performance, 'now').mockReturnValue(0)
    const serve = (name: string) =>
      sandbox.fail({
        path: MP_PRODUCT,
        body: {status: true, data: [{variation_id: '1', variation_name: name}]},
        times: 1,
      })
    const nameOn = async (slug: string) => (await askForPage({slug}))?.data?.[0]?.variation_name

    serve('early')
    askAhead({slug: touched})
    // The first request must have arrived before "late" is served, or it could get that answer.
    await waitFor(() => expect(sandbox.requestsTo(MP_PRODUCT)).toHaveLength(1))
    serve('late')
    clock.mockReturnValue(afterMs)

    expect(await nameOn(opened)).toBe(shows)
  },
)

test('nothing is asked for a product that is not named', async () => {
  expect(await askForPage({slug: ''})).toMatchObject({data: []})
  expect(sandbox.requestsTo(MP_PRODUCT)).toEqual([])
})

test('swipes through a list ask once, and a touch after a pause asks again', async () => {
  const clock = jest.spyOn(performance, 'now')
  // Each touch restarts the 1500 ms, even one that requests nothing. The gaps of 700, 1200 and
  // 1200 ms count as swiping; the last, 1900 ms, doesn't.
  for (const touchedAtMs of [10_000, 10_700, 11_900, 13_100, 15_000]) {
    clock.mockReturnValue(touchedAtMs)
    askOnTouch({slug: `touched-at-${touchedAtMs}`})
  }

  await waitFor(() =>
    expect(sandbox.requestsTo(MP_PRODUCT).map(({query}) => query.slug)).toEqual([
      'touched-at-10000',
      'touched-at-15000',
    ]),
  )
})
