import {act, renderHook, waitFor} from '@testing-library/react-native'

import {STORE_COUNTER_NOTIFICATION, STORE_NOTIFICATION} from '@/core/api/endpoints'
import {usePagedList} from '@/core/query/usePagedList'
import {readCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {aCounterNotification, fetchCounter} from './counters'
import {
  aReloadListNotifMarket,
  fetchListAnnoucment,
  fetchListNotification,
  readAll,
  readAllUpdateTask,
  readOne,
} from './lists'

const sandbox = setUpSandbox()
beforeEach(() => void signInAs('buyer'))

const unreadOf = <Row extends {read_status?: unknown}>(rows: Row[]) =>
  rows.filter(row => Number(row.read_status) !== 1)

test('reading one hub notification, then all, brings list and counter down', async () => {
  const source = fetchListNotification({
    identifier: 'hub',
    status: '',
    statusNotification: 'nu-hub',
  })
  const {result} = await renderHook(() => usePagedList(source))
  await waitFor(() => expect(result.current.status).toBe('ready'))
  expect(sandbox.requestsTo(STORE_NOTIFICATION)[0]?.query).toEqual({
    page: '1',
    limit: '15',
    type: 'All',
    type_notification: 'nu-hub',
  })
  const [first, ...others] = unreadOf(result.current.rows)

  await act(() => runTask(readOne, first?.id ?? ''))
  expect(Number(readCell(aCounterNotification)?.counter_razur)).toBe(others.length)

  await act(() => runTask(readAll, 'nu-hub'))
  await waitFor(() => expect(result.current).toMatchObject({status: 'ready', isFetching: false}))
  await waitFor(() => expect(unreadOf(result.current.rows)).toEqual([]))
  expect(Number(readCell(aCounterNotification)?.counter_razur)).toBe(0)
})

test('reading all announcements reloads their list', async () => {
  const {result} = await renderHook(() => usePagedList(fetchListAnnoucment()))
  await waitFor(() => expect(unreadOf(result.current.rows)).not.toEqual([]))

  await act(() => runTask(readAllUpdateTask))

  await waitFor(() => expect(result.current.rows[0]?.read_status).toBe(1))
  expect(unreadOf(result.current.rows)).toEqual([])
})

test('counters that do not come are kept after a read, and emptied by their own task', async () => {
  await runTask(fetchCounter)
  sandbox.fail({path: STORE_COUNTER_NOTIFICATION, status: 500})

  await runTask(readAll, 'nu-market')
  expect(readCell(aCounterNotification)).not.toBeNull()
  expect(readCell(aReloadListNotifMarket)).toBe(false)

  await runTask(fetchCounter)
  expect(readCell(aCounterNotification)).toBeNull()
})
