import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'

import {runTask} from '@/core/tasks/runTask'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {getMemberProfileTask} from '../memberProfileState'
import {ProfileFollowButton} from './ProfileFollowButton'

const sandbox = setUpSandbox()
const {seller} = demoAccounts
const FOLLOW = '/follow/add'

const press = (name: string) => fireEvent.press(screen.getByRole('button', {name}))

test('an unfollow is asked about, and sent once however often it is confirmed', async () => {
  signInAs('buyer')
  await runTask(getMemberProfileTask, seller.id)
  await render(<ProfileFollowButton memberId={seller.id} />)
  const slow = sandbox.fail({path: FOLLOW, hold: true})

  await press('Mengikuti')
  expect(sandbox.requestsTo(FOLLOW)).toHaveLength(0)
  await press('Berhenti mengikuti')
  await press('Berhenti mengikuti')
  slow.release()

  await screen.findByText('Ikuti Balik')
  await waitFor(() => expect(screen.queryByText('Kembali')).toBeNull())
  expect(sandbox.requestsTo(FOLLOW)).toHaveLength(1)
})

test("without the member's record there is no button", async () => {
  signInAs('buyer')
  await render(<ProfileFollowButton memberId={seller.id} />)

  expect(screen.queryByRole('button')).toBeNull()
})
