/*
 * Tests top-ups through the API of a fresh sandbox: orders that must be refused without opening a
 * bill, and a history whose completed rows add up to the balance shown to the member.
 */
import {demoAccounts} from '../../account/demoAccounts.ts'
import {createSandbox} from '../../createSandbox.ts'
import {digestOf, PAYMENT_KEY} from '../../payment/keys.ts'
import {methodNamed} from '../../payment/methods.ts'
import {callerOf} from '../../testing/caller.ts'

const {buyer} = demoAccounts

type Row = {status: string; description: string; value_text: string}

// Each case has one flaw. The last two are signed for the buyer with the total they send, so they
// get past the token check; 19999 is one below the least amount.
test.each([
  ['signed for another member', 'Bank Samudra', '50000', 'nobody'],
  ['below the limit', 'Bank Samudra', '19999', buyer.id],
  ['paid from the balance itself', 'Do Zevi', '50000', buyer.id],
])('a top-up that is %s is refused', async (_, method, total, signer) => {
  const sandbox = createSandbox()
  const before = sandbox.state.bills.length
  const {id} = methodNamed(method)
  const token = await digestOf('mobile', PAYMENT_KEY, id, total, signer)
  const form = {id, total, type: 'mobile', token}
  const answer = await callerOf(sandbox, buyer.token).multipart(
    '/marketplace/topup/payprocess',
    form,
  )
  expect(answer.status).toBe(false)
  expect(sandbox.state.bills).toHaveLength(before)
})

test('the history accounts for every rupiah of the balance', async () => {
  const api = callerOf(createSandbox(), buyer.token)
  const query = 'page=1&limit=500&sorter=all&startdate=2000-01-01&enddate=2999-01-01'
  const {data: rows} = await api.get<Row[]>(`/marketplace/saldo?${query}`)
  // The text has no sign and uses dots for thousands, so '50.000' becomes 50000, and the
  // description tells whether it came in or went out.
  const signed = ({description, value_text}: Row) =>
    Number(value_text.replaceAll('.', '')) * (['Topup', 'Refund'].includes(description) ? 1 : -1)

  const sum = rows
    .filter(({status}) => status === '1')
    .reduce((total, row) => total + signed(row), 0)
  expect((await api.get('/member')).data.saldo).toBe(sum)
})
