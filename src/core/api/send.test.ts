/*
 * Sends requests through `send` and `sendPaged` to a sandbox server and checks both ends: what the
 * server received, and what the caller gets back. Most tests first plant an answer for `/probe`
 * with `sandbox.fail`, then compare the envelope or the outcome derived from it. The tables follow
 * an answer through the HTTP layer, the client's error hook and the envelope readers, so a changed
 * rule in one of these shows up as a changed row. Later tests cover time limits, misfit warnings
 * and the session token.
 */
import {waitFor} from '@testing-library/react-native'

import {takeCrashes} from '@/testing/crashes'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {inspector} from '@/platform/inspector/inspector'
import {endSession} from '../member/session'
import {apiClient, apiClientIntercepted} from './clients'
import {asList, failureMessage, GENERAL_FAILURE, outcomeOf} from './envelope'
import {NO_REPLY, send, sendPaged, type ApiRequest} from './send'
import {id, list, number, optional, record, sometimes, text} from './shape'

const sandbox = setUpSandbox()
const path = '/probe'
const yes = {status: true, data: [1]}
const no = {status: false, message: 'Tidak bisa'}
const photo = {uri: 'file:///a', name: 'a', type: 'image/jpeg'}
/**
 * A function, since the list grows during a test. It gives undefined until a request has arrived,
 * which the test with the slow answer relies on.
 */
const lastRequest = () => sandbox.requests.at(-1)

// The third column names only the parts that matter to the row. The lone surrogate in `half` must
// arrive as U+FFFD, because `encodeURIComponent` would throw for it. In a form, null becomes the
// text "null", while an empty list and undefined become an empty text.
test.each<[string, Partial<ApiRequest>, object]>([
  [
    'a query',
    {query: {search: 'a&b c/?#', absent: undefined, half: 'x\uD83D'}},
    {method: 'GET', query: {search: 'a&b c/?#', absent: '', half: 'x\uFFFD'}},
  ],
  [
    'a form',
    {form: {qty: 2, 'id[]': ['1', '2'], photo}},
    {bodyKind: 'multipart', body: {qty: '2', 'id[]': ['1', '2'], photo: {type: 'image/jpeg'}}},
  ],
  ['a form with gaps', {form: {a: null, b: [], c: undefined}}, {body: {a: 'null', b: '', c: ''}}],
  ['plain fields', {urlEncoded: {pass: 'a+b&c'}}, {bodyKind: 'urlencoded', body: {pass: 'a+b&c'}}],
  ['a JSON text', {jsonText: '{"id":1}'}, {bodyKind: 'text', body: {id: 1}}],
  ['no body', {method: 'POST'}, {method: 'POST', bodyKind: 'none'}],
  ['a path that begins with "./"', {path: './follow/add'}, {path: '/api/follow/add'}],
  ['a path without "/"', {path: 'marketplace/x'}, {path: '/api/marketplace/x'}],
])('%s reaches the server whole', async (_, request, received) => {
  await send(apiClient, {path, ...request})

  expect(lastRequest()).toMatchObject(received)
  expect(lastRequest()?.headers['user-agent']).toMatch(/^Nuvexa\/./)
})

const noReply = {status: false, data: null, errorStatus: 0, isUncertain: true}
/**
 * `isUncertain` is false here, not absent, because `failureOf` sets it after each HTTP error.
 */
const refusal = (errorStatus: number) => ({...no, errorStatus, isUncertain: false})

// The same fault can give different results, since `onFailure` chooses how much of a failure the
// caller sees. A 500 whose body says no is a certain refusal, but a 502 stays uncertain even with
// a JSON body: a gateway can't know what the server has done. In that row `data` is undefined
// because the body has none.
test.each<[object, ApiRequest['onFailure'], unknown]>([
  [{body: yes}, 'nothing', yes],
  [{body: no}, 'nothing', no],
  [{status: 201, body: yes}, 'serverBodyOrFailure', undefined],
  [{brokenBody: true}, 'nothing', undefined],
  [{status: 404, body: {...no, data: {code: 404}}}, 'nothing', {...no, data: []}],
  [{status: 404, body: {data: []}}, 'nothing', {status: false, data: []}],
  [{status: 404, body: {message: 'no Route matched'}}, 'nothing', undefined],
  [{status: 500, body: no}, 'nothing', undefined],
  [{status: 500, body: no}, 'serverBody', refusal(500)],
  [
    {status: 502, body: {status: 502}},
    'serverBody',
    {...noReply, data: undefined, errorStatus: 502},
  ],
  [{status: 502, body: '<html>'}, 'serverBodyOrFailure', {...noReply, errorStatus: 502}],
  [{status: 502, body: '<html>'}, 'serverBody', undefined],
  [{cut: true}, 'serverBody', undefined],
  [{cut: true}, 'serverBodyOrFailure', {...noReply, message: NO_REPLY}],
])('the answer %j with the failure form %s gives %j', async (fault, onFailure, expected) => {
  sandbox.fail({path, ...fault})

  // `toEqual` ignores keys that are undefined, so the `message` and `reason` that `readEnvelope`
  // adds without a value don't matter here.
  expect(await send(apiClient, {path, onFailure})).toEqual(expected)
  // A failed request must not be repeated silently, since a repeated write could take effect
  // twice.
  expect(sandbox.requests).toHaveLength(1)
})

// After a 400 or 404 this client rejects, so `send` can still read the body. After the 401 and the
// 500 only an `Intercepted` comes back, and even "serverBody" gives undefined.
test.each([
  [400, refusal(400)],
  [404, {...no, data: []}],
  [401, undefined],
  [500, undefined],
])('the intercepting client turns status %i into %j', async (status, expected) => {
  sandbox.fail({path, status, body: no})

  expect(await send(apiClientIntercepted, {path, onFailure: 'serverBody'})).toEqual(expected)
})

// An HTTP error overrules the body: a 400 that says yes is still refused. Without a `status`, data
// decides: `{data: [1]}` is agreed, while `{}` proves nothing and is unknown.
test.each([
  [{body: yes}, 'agreed'],
  [{body: no}, 'refused'],
  [{status: 400, body: yes}, 'refused'],
  [{status: 403, body: no}, 'refused'],
  [{status: 500, body: no}, 'refused'],
  [{status: 500, body: {status: 0}}, 'refused'],
  [{status: 500, body: '<html>'}, 'unknown'],
  [{status: 504, body: no}, 'unknown'],
  [{body: {data: [1]}}, 'agreed'],
  [{body: {}}, 'unknown'],
  [{brokenBody: true}, 'unknown'],
  [{cut: true}, 'unknown'],
])('on both clients the outcome of %j is %s', async (fault, outcome) => {
  sandbox.fail({path, ...fault})

  for (const client of [apiClient, apiClientIntercepted]) {
    expect(outcomeOf(await send(client, {path, onFailure: 'outcome'}))).toBe(outcome)
  }
})

// The default limit of 30 seconds runs out before the answer at 40 seconds, so the server may have
// acted and the outcome is unknown. The other two rows expect a longer limit, one set by the
// request and one for a form that carries a file.
test.each<[Partial<ApiRequest>, string]>([
  [{}, 'unknown'],
  [{timeoutMs: 90_000}, 'agreed'],
  [{form: {'photo[]': [photo]}}, 'agreed'],
])('to the request %j a yes after 40 seconds is %s', async (request, outcome) => {
  // Must come before `send`, so that the timer in `exchangeHttp` is a fake one that the test can
  // move forward.
  jest.useFakeTimers()
  const slow = sandbox.fail({path, body: yes, hold: true})
  const answer = send(apiClientIntercepted, {path, ...request, onFailure: 'outcome'})
  await jest.advanceTimersByTimeAsync(40_000)
  // `waitFor` and the exchange with the sandbox need real time. A limit that is still pending on
  // the fake clock no longer fires.
  jest.useRealTimers()
  await waitFor(() => expect(lastRequest()).toBeDefined())
  slow.release()

  expect(outcomeOf(await answer)).toBe(outcome)
})

test('a bug in a shape counts as a lost answer and is reported, but a lost answer is not', async () => {
  sandbox.fail({path, body: yes, times: 1})
  const read = () => {
    throw new TypeError('price is undefined')
  }
  // Only `read` is replaced, so the shape keeps the other properties of `text`.
  expect(await send(apiClient, {path, expects: {...text, read}})).toBeUndefined()
  expect(takeCrashes()).toEqual([expect.stringMatching(/price is undefined[^]*\/probe/)])

  sandbox.fail({path, cut: true})
  await send(apiClient, {path})
  expect(takeCrashes()).toEqual([])
})

// The planted answer would take 40 seconds, and the clock stops at 30, exactly the default limit.
// `giveUp` then rejects first and aborts afterwards; the `onabort` handler calls `fail` again,
// which has no effect on a settled promise.
test('a request that has timed out is withdrawn, so that it cannot go out later', async () => {
  jest.useFakeTimers()
  const abort = jest.spyOn(XMLHttpRequest.prototype, 'abort')
  sandbox.fail({path, body: yes, delayMs: 40_000})
  const answer = send(apiClient, {path, onFailure: 'serverBodyOrFailure'})
  await jest.advanceTimersByTimeAsync(30_000)
  jest.useRealTimers()

  expect(await answer).toEqual({...noReply, message: NO_REPLY})
  expect(abort).toHaveBeenCalledTimes(1)
})

test('a page names the next one', async () => {
  sandbox.fail({path, body: yes})
  const request = {path, query: {page: 3}, rows: number}
  expect(await sendPaged(apiClient, request)).toEqual({...yes, page: 4})
})

// `asList` turns a refusal into an empty list only if the server itself gave it. A 404 qualifies
// when its body says no, or when it has no `status` but an empty list as `data`. The 422 is a
// verdict, yet it stays a failure because it has an `errorStatus` and no data.
test.each([
  [{body: {status: false, data: []}}, true],
  [{body: {status: false, data: null}}, true],
  [{body: {status: true}}, true],
  [{status: 404, body: {status: 0, message: 'Tidak ada data'}}, true],
  [{status: 404, body: {message: 'Tidak ada data', data: []}}, true],
  [{status: 404, body: {message: 'Not Found', data: null}}, false],
  [{status: 404, body: {message: 'no Route matched'}}, false],
  [{status: 404, body: {code: 'no_route', data: {status: 404}}}, false],
  [{status: 404, body: {status: 'error', data: null}}, false],
  [{status: 422, body: no}, false],
  [{status: 500, body: {status: false, data: []}}, false],
  [{body: {}}, false],
])('for a list, %j says that there is nothing: %s', async (fault, isEmpty) => {
  sandbox.fail({path, ...fault})
  const answer = asList(await send(apiClient, {path, expects: list(text), onFailure: 'serverBody'}))

  expect(answer).toMatchObject(isEmpty ? {status: true, data: []} : {status: false})
})

// "kami proses" suggests that the payment may have gone through, so it is no refusal, but "tidak
// dapat" before it reverses that. "Selesaikan" doesn't match "selesai", which must end at a word
// boundary. "Berhasil" only reports a success and explains nothing, so the member reads the third
// column, `GENERAL_FAILURE`, instead.
test.each([
  ['Top up kamu sedang kami proses', 'agreed'],
  ['Tagihan sudah lunas', 'agreed'],
  ['Promo hanya berlaku untuk transaksi yang berhasil dibayar', 'agreed'],
  ['Pesanan tidak dapat kami proses', 'refused'],
  ['Tagihan sebelumnya belum dibayar', 'refused'],
  ['Selesaikan pembayaran sebelumnya terlebih dahulu', 'refused'],
  ['Transaksi belum berhasil', 'refused'],
  ['Berhasil', 'agreed', GENERAL_FAILURE],
  ['Promo berhasil digunakan', 'agreed', GENERAL_FAILURE],
])('where a yes brings rows, "%s" without any is %s', async (message, outcome, read = message) => {
  sandbox.fail({path, body: {status: true, message, data: []}})
  const answer = await send(apiClient, {path, refusesByEmptyList: true, onFailure: 'outcome'})

  expect([outcomeOf(answer), failureMessage(answer)]).toEqual([outcome, read])
})

test('a console line names once what did not fit, without its value', async () => {
  const lines = jest.spyOn(console, 'warn').mockReturnValue()
  inspector.connect({name: 'probe'})
  const owner = optional(record({id}))
  const expects = list(record({id, price: text, note: sometimes(text), store: text, owner}))
  // Fits although `note` is absent and `store` and `owner` are empty: these are normal ways to
  // send nothing.
  const row = {id: 1, price: '1', store: null, owner: []}
  const data = [row, {...row, price: ['secret']}, {...row, id: undefined}, {...row, owner: {n: 1}}]
  const ask = () => send(apiClient, {path: `${path}?slug=a`, expects})

  sandbox.fail({path, body: {status: true, data: [row]}})
  await ask()
  // The row lacks its `id`, but a refusal needs no data, so no warning may follow.
  sandbox.fail({path, body: {status: false, data: [{}]}})
  await ask()
  expect(lines).not.toHaveBeenCalled()

  sandbox.fail({path, body: {status: true, data}})
  await ask()
  await ask()
  // Two equal requests give one line. The query is cut from the path, and the text "secret" must
  // not appear.
  expect(lines.mock.calls).toEqual([
    [
      'The answer of /probe does not fit: data[].price is a list; data[].id is missing, so its record is left out; data[].owner.id is missing, so its record is left out',
    ],
  ])
  lines.mockRestore()
})

test('a request without a token of its own follows the session', async () => {
  const sentToken = async (request?: Partial<ApiRequest>) => {
    await send(apiClient, {path, ...request})
    return lastRequest()?.headers.authorization
  }
  // Signed out, the header is sent with an empty text. `token: null` below removes the header
  // altogether.
  expect(await sentToken()).toBe('')

  const {token} = signInAs('buyer')
  expect(await sentToken()).toBe(token)
  expect(await sentToken({token: null})).toBeUndefined()

  endSession()
  // A token given with the request wins over the session, even after the session has ended.
  expect(await sentToken({token})).toBe(token)
  expect(await sentToken()).toBe('')

  const next = signInAs('seller')
  expect(await sentToken()).toBe(next.token)
})
