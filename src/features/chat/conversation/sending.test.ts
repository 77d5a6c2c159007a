/*
 * Tests the sending tasks without a screen, through the live messages, the recorded requests and
 * what the sandbox stored. No conversation is open here, so a chat's messages aren't loaded
 * beforehand, and `findFollowed` has to ask for them before a post. That request counts among
 * those to `MP_CHAT`.
 */
import {waitFor} from '@testing-library/react-native'

import {MP_CHAT, MP_CHAT_ADD} from '@/core/api/endpoints'
import {refuseSession} from '@/core/member/session'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import type {Conversation} from '../api'
import {afLiveMessages, aTextChat, sHasUnsentWords} from '../conversationState'
import {postNewChat, retryChat} from './sending'

const sandbox = setUpSandbox()
const conversation: Conversation = {memberid: '7', receiverid: '9002', type: 'member'}
const lives = () => readCell(afLiveMessages(conversation))

/**
 * The task takes its text from the cell. It reads it before its first pause, so two calls in a row
 * don't mix up their texts.
 */
function send(text: string) {
  writeCell(aTextChat, text)
  return runTask(postNewChat, conversation, {})
}

beforeEach(() => void signInAs('buyer'))

test('a message whose look-up a refused session breaks off can be sent again', async () => {
  const lost = sandbox.fail({path: MP_CHAT_ADD, hold: true, cut: true, times: 1})
  const sending = send('Halo')
  await waitFor(() => expect(sandbox.requestsTo(MP_CHAT_ADD)).toHaveLength(1))
  const slow = sandbox.fail({path: MP_CHAT, hold: true, times: 1})
  lost.release()
  // The first request came from `findFollowed`, the second is the look-up after the lost post.
  await waitFor(() => expect(sandbox.requestsTo(MP_CHAT)).toHaveLength(2))
  refuseSession()
  // The list reads as empty while nobody is signed in, but `settle` must still mark the message as
  // failed for the next sign-in.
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
  // A refusal brings no rows, so `checkArrived` can't find the message and the retry may post it.
  sandbox.fail({path: MP_CHAT, status: 404})
  await send('Halo')
  await runTask(retryChat, conversation, lives()[0]?.key ?? '')
  expect(sandbox.requestsTo(MP_CHAT_ADD)).toHaveLength(2)
})

/**
 * The last two texts, oldest first, without those that the sandbox began with.
 */
const storedTexts = () =>
  sandbox.state.chat.conversations[0]?.messages.map(({text}) => text).slice(-2)

test('messages that are sent quickly are stored in their order', async () => {
  // Only the first post is slow. Without the queue, "Dua" could overtake it.
  sandbox.fail({path: MP_CHAT_ADD, delayMs: 100, times: 1})
  await Promise.all([send('Satu'), send('Dua')])
  expect(storedTexts()).toEqual(['Satu', 'Dua'])
})

test('a message waits some seconds for one that stalls, and no longer', async () => {
  jest.useFakeTimers()
  const stalled = sandbox.fail({path: MP_CHAT_ADD, hold: true, times: 1})
  const sending = [send('Satu'), send('Dua')]
  // `PATIENCE_MS` is 5000: after 4 seconds the second message still waits, after 6 it has gone
  // out.
  await jest.advanceTimersByTimeAsync(4000)
  expect(sandbox.requestsTo(MP_CHAT_ADD)).toHaveLength(1)
  await jest.advanceTimersByTimeAsync(2000)
  expect(sandbox.requestsTo(MP_CHAT_ADD)).toHaveLength(2)
  jest.useRealTimers()
  stalled.release()
  await Promise.all(sending)
})

test('a message that was sent before its chat had loaded is not sent again if only the answer was lost', async () => {
  // The server stores the message but its answer is lost. The copy is newer than the message noted
  // in `follows`, so it is recognised.
  sandbox.fail({path: MP_CHAT_ADD, cut: true, afterWork: true, times: 1})
  await send('Halo')
  await runTask(retryChat, conversation, lives()[0]?.key ?? '')
  expect(sandbox.requestsTo(MP_CHAT_ADD)).toHaveLength(1)
})

test('an older message with the same words does not pass for one that was sent before they loaded', async () => {
  await send('Halo')
  // This time the post never reaches the server. The first "Halo" is what the second one follows,
  // so it can't count as its copy.
  sandbox.fail({path: MP_CHAT_ADD, cut: true, times: 1})
  await send('Halo')
  const lost = lives().at(-1)
  expect(lost).toMatchObject({state: 'failed', isUnanswered: true})
  expect(readCell(sHasUnsentWords)).toBe(true)

  await runTask(retryChat, conversation, lost?.key ?? '')
  expect(storedTexts()).toEqual(['Halo', 'Halo'])
  expect(readCell(sHasUnsentWords)).toBe(false)
})

test('a chat that hangs while it loads holds up its messages for a moment only, and keeps their order', async () => {
  jest.useFakeTimers()
  // Only the look-up for "Satu" hangs. "Dua" may be ready sooner but keeps its place in the queue.
  // The 3 seconds exceed `LOOK_LIMIT_MS`.
  const hanging = sandbox.fail({path: MP_CHAT, hold: true, times: 1})
  const sending = [send('Satu'), send('Dua')]
  await jest.advanceTimersByTimeAsync(3000)
  jest.useRealTimers()
  hanging.release()
  await Promise.all(sending)
  expect(storedTexts()).toEqual(['Satu', 'Dua'])
})
