/*
 * Follows a member's cells and storage when a refused profile request (401) ends the session while
 * a task is still waiting. The cells then read as empty until somebody signs in: the same member
 * finds the kept values again, another member finds none. Both tests sign in as the buyer, start a
 * task, have `getProfile` refused, let the wait end and then sign in as either role.
 */
import {waitFor} from '@testing-library/react-native'

import {keyValueStore} from '@/platform/keyValueStore/keyValueStore'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts, signInRecord, type DemoRole} from '../../../sandbox/account/demoAccounts.ts'
import {MP_CHAT_ADD, PROFILE} from '../api/endpoints'
import {apiClient} from '../api/clients'
import {send} from '../api/send'
import {cellField, memberCell, readCell, writeCell} from '../state/cells'
import {asyncStorage} from '../storage/asyncStorage'
import {runTask, type Task} from '../tasks/runTask'
import {getProfile} from './api'
import {beginSession} from './session'

const sandbox = setUpSandbox()
const aTyped = memberCell('test/typed', '')
const aClosedForm = memberCell('test/closedForm', '')
const aOutcome = memberCell('test/outcome', '')

const writeTask: Task =
  ({set, hasMemberLeft}) =>
  async () => {
    await send(apiClient, {path: MP_CHAT_ADD, form: {}})
    // The session may end during the wait above, so the task asks again before it writes.
    if (!hasMemberLeft()) set(aOutcome, 'Terkirim')
  }

test.each<[times: number, DemoRole, string[]]>([
  [1, 'buyer', ['Halo', '', 'Terkirim']],
  [2, 'buyer', ['Halo', '', 'Terkirim']],
  [1, 'seller', ['', '', '']],
])(
  "the buyer's session is refused %i times, and then the %s finds %j",
  async (times, next, found) => {
    const {token} = signInAs('buyer')
    writeCell(aTyped, 'Halo')
    writeCell(aClosedForm, 'Lama')
    asyncStorage.set('DELIVERED_LINES', '["1"]')
    // Another browser tab, whose session ended first, has emptied the shared storage.
    await keyValueStore.removeMany(['DELIVERED_LINES'])
    // The held answer keeps the write waiting through every refusal, until `release`.
    const slow = sandbox.fail({path: MP_CHAT_ADD, hold: true, times: 1})
    const write = runTask(writeTask)
    for (let time = 1; time <= times; time++) {
      // The second refusal comes while the member signs in again.
      if (time > 1) beginSession(signInRecord(demoAccounts.buyer))
      // Limited to one request, so that later profile requests are answered normally.
      sandbox.fail({path: PROFILE, status: 401, times: 1})
      await getProfile(token)
      // The emptied cell is the sign that the end of the session has taken effect; the next steps
      // depend on it.
      await waitFor(() => expect(readCell(aTyped)).toBe(''))
    }
    // Clearing a cell while signed out has to last: the buyer must find "" here and not "Lama".
    writeCell(aClosedForm, '')
    slow.release()
    // The write's request has to be answered before the next sign-in, so that the answer falls
    // between two sessions.
    await waitFor(() => expect(sandbox.requestsTo(MP_CHAT_ADD)[0]?.status).toBeDefined())

    signInAs(next)
    await write
    expect([aTyped, aClosedForm, aOutcome].map(readCell<string>)).toEqual(found)
    expect(await asyncStorage.get('DELIVERED_LINES')).toBe(next === 'buyer' ? '["1"]' : null)
  },
)

const aForm = memberCell('test/form', {name: '', isSaving: false})
const aIsSaving = cellField(aForm, 'isSaving')

test.each<[DemoRole, string]>([
  ['buyer', 'Budi'],
  ['seller', ''],
])('what has ended meanwhile is over when the %s signs in, who finds "%s"', async (next, name) => {
  const {token} = signInAs('buyer')
  let end = () => {}
  const save: Task =
    ({set}) =>
    async () => {
      set(aForm, {name: 'Budi', isSaving: true})
      // Hands `resolve` to the test, which decides through `end` when the task goes on.
      await new Promise<void>(resolve => (end = resolve))
      // This is written while nobody is signed in, so the name must reach neither role: the buyer
      // finds "Budi", the seller "".
      set(aForm, {name: 'Worked out from empty cells', isSaving: false})
      set(aIsSaving, () => false)
    }
  const saving = runTask(save)

  sandbox.fail({path: PROFILE, status: 401, times: 1})
  await getProfile(token)
  await waitFor(() => expect(readCell(aForm).name).toBe(''))
  end()
  await saving
  expect(readCell(aForm).name).toBe('')

  signInAs(next)
  // The buyer's form was left with `isSaving` true, yet it has to come back as false, since the
  // task that was saving is over.
  expect(readCell(aForm)).toEqual({name, isSaving: false})
})
