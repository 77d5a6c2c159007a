/*
 * Sends wrong requests to a sandbox and checks that each is refused with a reason that names the
 * mistake. The requests go through a caller that holds a token. The tests look at the answer
 * itself, and at the lines that the sandbox hands to `onRefusal`.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {createSandbox} from '../createSandbox.ts'
import {callerOf} from '../testing/caller.ts'

type Caller = ReturnType<typeof callerOf>

const PIN = '/marketplace/pin'

// Each row holds a name, a request, the expected HTTP status and a part of the expected message.
test.each<[string, (buyer: Caller) => Promise<unknown>, number, string]>([
  ['a missing field', buyer => buyer.multipart(PIN, {PIN: '123456'}), 400, '"pin" is missing'],
  [
    'a field too many',
    buyer => buyer.multipart(PIN, {pin: '123456', x: ''}),
    400,
    '"x" is unknown',
  ],
  ['another kind of body', buyer => buyer.urlEncoded(PIN, {pin: '123456'}), 400, 'multipart'],
  [
    'a text in place of a file',
    buyer => buyer.multipart('/profile/profile', {photo: '[object Object]'}),
    400,
    'a file',
  ],
  ['page 0', buyer => buyer.get('/marketplace/update?page=0&limit=15'), 400, '"page"'],
  [
    'an unknown choice',
    buyer => buyer.get('/store/dashboard/activityreadall?type=hub'),
    400,
    'nu-hub',
  ],
  ['a path in the wrong case', buyer => buyer.multipart(`${PIN}/update`, {}), 404, 'pin/update'],
])('refuses %s, and says why', async (_, call, httpStatus, reason) => {
  const answer = await call(callerOf(createSandbox(), demoAccounts.buyer.token))

  // The whole answer is compared, so a refusal must also carry `data: null`. Only the message may
  // contain more than the reason.
  expect(answer).toEqual({
    httpStatus,
    status: false,
    message: expect.stringContaining(reason),
    data: null,
  })
})

test('tells whoever runs it why a request was wrong, but nothing that was typed', async () => {
  const lines: string[] = []
  const sandbox = createSandbox({onRefusal: line => lines.push(line)})
  const buyer = callerOf(sandbox, demoAccounts.buyer.token)

  // The line break in the field name must arrive as a space, or it would split the reported line.
  // The value "secret" must not appear.
  await buyer.multipart(PIN, {pin: '123456', '\nx': 'secret'})
  // This request has the right fields, so it must add no line: only refusals with status 400 are
  // reported.
  await buyer.multipart(PIN, {pin: '000000'})

  expect(lines).toEqual(['Refused POST /api/marketplace/pin: Field " x" is unknown'])
})

// The whole header is looked up as the token, so "Bearer " in front of a valid one makes it
// unknown.
test.each(['', 'made-up', `Bearer ${demoAccounts.buyer.token}`])(
  'refuses the token "%s"',
  async token => {
    expect(await callerOf(createSandbox(), token).get('/profile')).toMatchObject({httpStatus: 401})
  },
)
