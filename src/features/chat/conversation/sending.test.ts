import {waitFor} from '@testing-library/react-native'

import {MP_CHAT, MP_CHAT_ADD} from '@/core/api/endpoints'
import {refuseSession} from '@/core/member/session'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import type {Conversation} from '../api'
import {afLiveMessages, aTextChat} from '../conversationState'
import {postNewChat, retryChat} from './sending'

const sandbox = setUpSandbox()
const conversation: Conversation = {memberid: '7', receiverid: '9002', type: 'member'}
const lives = () => readCell(afLiveMessages(conversation))

function send(text: string) {
  writeCell(aTextChat, text)
  return runTask(postNewChat, conversation, {})
}

beforeEach(() => void signInAs('buyer'))

test('a message whose look-up a refused session breaks off can be sent again', async () => {
  sandbox.fail({path: MP_CHAT_ADD, cut: true, times: 1})
  const slow = sandbox.fail({path: MP_CHAT, hold: true, times: 1})
  const sending = send('Halo')
  await waitFor(() => expect(sandbox.requestsTo(MP_CHAT)).toHaveLength(1))
  refuseSession()
  await waitFor(() => expect(lives()).toEqual([]))
  slow.release()
  await sending

  signInAs('buyer')
  expect(lives()).toMatchObject([{state: 'failed', message: {chat: 'Halo'}}])
  await runTask(retryChat, conversation, lives()[0]?.key ?? '')
  expect(sandbox.requestsTo(MP_CHAT_ADD)).toHaveLength(2)
})

test('a refused look-up does not keep a message from being sent again', async () => {
  sandbox.fail({path: MP_CHAT_ADD, cut: true, times: 1})
  sandbox.fail({path: MP_CHAT, status: 404})
  await send('Halo')
  await runTask(retryChat, conversation, lives()[0]?.key ?? '')
  expect(sandbox.requestsTo(MP_CHAT_ADD)).toHaveLength(2)
})
