import {act, renderHook} from '@testing-library/react-native'

import {writeCell} from '@/core/state/cells'
import {inc} from '@/core/state/updaters'

import {aOrderPushCount, aRefetchTransaction} from './state'
import {useOnOrdersChanged} from './useOnOrdersChanged'

test('a second push reloads too, although the flag is still set from the first', async () => {
  const reload = jest.fn()
  await renderHook(() => useOnOrdersChanged(reload))
  expect(reload).not.toHaveBeenCalled()

  for (const reloads of [1, 2]) {
    await act(() => {
      writeCell(aRefetchTransaction, true)
      writeCell(aOrderPushCount, inc)
    })
    expect(reload).toHaveBeenCalledTimes(reloads)
  }
})
