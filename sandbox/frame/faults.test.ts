/*
 * Checks how fault rules change the answers of a sandbox. Each test creates its own sandbox, adds
 * rules with `sandbox.fail`, sends requests as the demo buyer and looks at the answers or the
 * request log. Tests about waiting use fake timers, and the real ones return after each test, even
 * a failed one.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {createSandbox} from '../createSandbox.ts'
import {callerOf} from '../testing/caller.ts'
import {isCut} from './faults.ts'

function start() {
  const sandbox = createSandbox()
  return {sandbox, buyer: callerOf(sandbox, demoAccounts.buyer.token)}
}

afterEach(() => jest.useRealTimers())

test('a fault hits only the requests that it names, as often as it says', async () => {
  const {sandbox, buyer} = start()
  sandbox.fail({path: '/marketplace/update', method: 'POST', status: 503})
  // Page 1 matches neither rule, since the first wants a POST. The first request for page 2 uses
  // up the single hit and gets 500, so the second gets the real answer.
  sandbox.fail({path: '/marketplace/update', query: {page: '2'}, times: 1, status: 500})

  for (const page of [1, 2, 2]) await buyer.get(`/marketplace/update?page=${page}&limit=15`)

  expect(sandbox.requests.map(request => request.status)).toEqual([200, 500, 200])
})

test('a held request is logged at once and answered on release', async () => {
  jest.useFakeTimers()
  const {sandbox, buyer} = start()
  const fault = sandbox.fail({path: '/api/profile', hold: true})

  const answer = buyer.get('/profile')
  // Even a minute does not end the hold, as it has no time limit. The log entry exists already,
  // but its status stays undefined until the answer comes.
  await jest.advanceTimersByTimeAsync(60_000)
  expect(sandbox.requestsTo('/profile').map(request => request.status)).toEqual([undefined])

  fault.release()
  expect(await answer).toMatchObject({status: true})
})

test('a delayed request is answered after its delay', async () => {
  jest.useFakeTimers()
  const {sandbox, buyer} = start()
  sandbox.fail({path: '/profile', delayMs: 2000, body: {status: false, message: 'X'}})
  const onAnswer = jest.fn()

  void buyer.get('/profile').then(onAnswer)
  // 1900 ms falls short of the delay of 2000, and the next 200 pass it. With only a `body` in the
  // rule, the HTTP status is 200.
  await jest.advanceTimersByTimeAsync(1900)
  expect(onAnswer).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(200)
  expect(onAnswer).toHaveBeenCalledWith({httpStatus: 200, status: false, message: 'X'})
})

// Without `afterWork` the log-out route never runs, so the token still works. With it the route
// runs first and only its reply is lost, so the token is refused afterwards.
test.each([
  {afterWork: false, profileStatus: 200},
  {afterWork: true, profileStatus: 401},
])(
  'a cut log-out with afterWork $afterWork leaves the token at $profileStatus',
  async ({afterWork, profileStatus}) => {
    const {sandbox, buyer} = start()
    sandbox.fail({path: '/profile/logout', cut: true, afterWork})

    const headers = {authorization: demoAccounts.buyer.token}
    expect(isCut(await sandbox.app.request('/api/profile/logout', {headers}))).toBe(true)
    expect((await buyer.get('/profile')).httpStatus).toBe(profileStatus)
  },
)

test('a broken body is not JSON', async () => {
  const {sandbox, buyer} = start()
  sandbox.fail({path: '/profile', brokenBody: true})

  await expect(buyer.get('/profile')).rejects.toMatchObject({name: 'SyntaxError'})
})

test('spoiling changes the real answers of the whole API, and leaves the services alone', async () => {
  const {sandbox, buyer} = start()
  sandbox.fail({path: '*', spoil: 'nullLeaves'})
  expect(await buyer.get('/profile')).toMatchObject({status: true, data: {member_phone: null}})

  // The earlier rule is still active, but the newest match wins, so only this one shapes the
  // answer.
  sandbox.fail({path: '*', spoil: 'otherShape'})
  expect(await buyer.get('/profile')).toMatchObject({status: true, data: []})
  expect(await (await sandbox.app.request('/services/ping')).text()).toBe('{}')
})
