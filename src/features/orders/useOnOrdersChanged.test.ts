/*
 * Checks that `useOnOrdersChanged` stays quiet when it opens with the flag already raised, then
 * reloads once for each push.
 */
import {act, renderHook} from '@testing-library/react-native'

import {writeCell} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'

import {aOrderPushCount, aRefetchTransaction} from './state'
import {useOnOrdersChanged} from './useOnOrdersChanged'

test('each push reloads, although the flag is still set from before the opening', async () => {
  const reload = jest.fn()
  writeCell(aRefetchTransaction, true)
  await renderHook(() => useOnOrdersChanged(reload))
  expect(reload).not.toHaveBeenCalled()

  for (const reloads of [1, 2]) {
    // The flag is already true, so only the counter changes the effect's dependencies. The two
    // writes together cause one reload.
    await act(() => {
      writeCell(aRefetchTransaction, true)
      writeCell(aOrderPushCount, inc)
    })
    expect(reload).toHaveBeenCalledTimes(reloads)
  }
})
