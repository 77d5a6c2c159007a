/*
 * Plays a member who presses a pay button, with a fake server request that stays open until the
 * test settles `server`. Each `openCheckout` mounts the hook anew under the key 'pay', so
 * checkouts have separate guards but look up the same task records. `outcomes` collects what each
 * press resolved to.
 */
import {NavigationContext} from '@react-navigation/native'
import {act, renderHook} from '@testing-library/react-native'
import type {ContextType, ReactNode} from 'react'

import {takeCrashes} from '@/testing/crashes'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {GENERAL_FAILURE} from '../api/envelope'
import {refuseSession} from '../member/session'
import {aSnackbar} from '../snackbar'
import {readCell, resetMemberCells} from '../state/cells'
import {tasks} from './taskRecords'
import {useExclusiveTask} from './useExclusiveTask'

setUpSandbox()

/**
 * Each `send` replaces it, so `answer` settles the latest request only.
 */
let server: PromiseWithResolvers<boolean>
const send = jest.fn((_pin: string) => (server = Promise.withResolvers()).promise)
const answer = (isYes: boolean) => act(async () => server.resolve(isYes))
beforeEach(() => send.mockClear())

async function openCheckout(leavesScreen = false) {
  const addListener = jest.fn((_event: string, _listener: () => void) => () => {})
  const navigation = {addListener} as unknown as ContextType<typeof NavigationContext>
  const wrapper = ({children}: {children: ReactNode}) => (
    <NavigationContext value={navigation}>{children}</NavigationContext>
  )
  const usePay = () => useExclusiveTask('pay', () => send, {leavesScreen})
  const {result, unmount} = await renderHook(usePay, {wrapper})
  const outcomes: boolean[] = []

  return {
    outcomes,
    leave: unmount,
    isBusy: () => result.current.loading,
    // `void` lets `act` finish while the request is open; waiting for the press here would block
    // the test before it could answer.
    pay: () => act(async () => void result.current.execute('123456').then(is => outcomes.push(is))),
    comeToFront: () => act(async () => addListener.mock.lastCall?.[1]()),
  }
}

test('pay, go back, come again, pay: one request, and no record of the PIN', async () => {
  const first = await openCheckout(true)
  await first.pay()
  await first.leave()
  const second = await openCheckout(true)
  expect(second.isBusy()).toBe(true)
  await second.pay()
  expect(JSON.stringify(readCell(tasks))).not.toContain('123456')
  await answer(true)

  // The second press resolves to false at once, since it finds the first screen's run. The success
  // marks only the first guard as leaving, so the second is free afterwards.
  expect(send).toHaveBeenCalledTimes(1)
  expect([first.outcomes, second.outcomes, second.isBusy()]).toEqual([[true], [false], false])
})

test('a screen that a success leaves is open after a refusal, and shut after the success', async () => {
  const checkout = await openCheckout(true)
  await checkout.pay()
  await answer(false)
  await checkout.pay()
  await answer(true)
  await checkout.pay()
  // The refusal set no mark, so the second press was sent; the third met the mark that the success
  // had set.
  expect(send).toHaveBeenCalledTimes(2)
  expect(checkout.isBusy()).toBe(true)

  expect((await openCheckout(true)).isBusy()).toBe(false)
  await checkout.comeToFront()
  expect(checkout.isBusy()).toBe(false)
})

test('a success is none for the screen of a member who has left', async () => {
  const checkout = await openCheckout()
  await checkout.pay()
  resetMemberCells()
  // `onSuccess` is skipped once the member has left, so the press resolves to false although the
  // server said yes.
  await answer(true)
  expect([checkout.outcomes, checkout.isBusy()]).toEqual([[false], false])
})

test('who has left holds nobody up, and whoever is back finds their own write under way', async () => {
  signInAs('buyer')
  await (await openCheckout()).pay()
  await act(async () => refuseSession())
  await act(async () => void signInAs('buyer'))
  expect((await openCheckout()).isBusy()).toBe(true)

  // Running records are filtered by member code, so the buyer's open request doesn't block the
  // seller.
  await act(async () => void signInAs('seller'))
  const next = await openCheckout()
  expect(next.isBusy()).toBe(false)
  await next.pay()
  expect(send).toHaveBeenCalledTimes(2)
  await answer(true)
  expect(next.outcomes).toEqual([true])
})

test('a task that throws says so, is reported and frees its key', async () => {
  const checkout = await openCheckout(true)
  await checkout.pay()
  await act(async () => server.reject(new Error('broken')))

  // The guard shows the message and rethrows, `runTask` reports the error, and the runner records
  // it without rethrowing, so the press resolves to false.
  expect(readCell(aSnackbar)?.text).toBe(GENERAL_FAILURE)
  expect(takeCrashes()).toEqual([expect.stringContaining('broken')])
  expect([checkout.outcomes, checkout.isBusy()]).toEqual([[false], false])
})
