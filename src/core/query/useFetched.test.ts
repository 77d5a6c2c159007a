/*
 * Loads a probe source through `send`, with a sandbox that supplies the server's answers, and
 * checks the status, data and message that a screen gets. An answer must be set before the request
 * that is to receive it. The later tests reload through the shared `queryClient` while the hook
 * stays mounted, so they also show what remains of the previous answer.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native'

import {takeCrashes} from '@/testing/crashes'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {apiClient} from '../api/clients'
import {send} from '../api/send'
import {list, text} from '../api/shape'
import {queryClient, reloadReads} from './queryClient'
import {reloadFetched, useFetched, type FetchSource} from './useFetched'

const sandbox = setUpSandbox()
const path = '/probe'
const no = {status: false, message: 'Habis', data: []}
const fetch = () => send(apiClient, {path, expects: list(text), onFailure: 'serverBody'})
const probe: FetchSource<string[]> = {key: ['probe', 1], fetch}
const useProbe = () => useFetched(probe)

// A body with `status: false` is refused, with or without the code 422, unless it carries rows:
// `['a']` makes it ready. The same body with a 500 is a failure.
test.each([
  [{body: no}, {status: 'refused', data: undefined, message: 'Habis'}],
  [
    {status: 422, body: no},
    {status: 'refused', data: undefined, message: 'Habis'},
  ],
  [{body: {...no, data: ['a']}}, {status: 'ready', data: ['a']}],
  [{body: {status: true}}, {status: 'ready', data: undefined}],
  [
    {status: 500, body: no},
    {status: 'failed', data: undefined, message: 'Habis'},
  ],
  [{cut: true}, {status: 'failed', message: undefined}],
])('the answer %j is read as %j', async (fault, expected) => {
  sandbox.fail({path, ...fault})
  const {result} = await renderHook(useProbe)

  await waitFor(() => expect(result.current).toMatchObject(expected))
})

test('a bug in a source is reported, and its English text stays off the screen', async () => {
  const broken = async () => {
    throw new TypeError('rows is undefined')
  }
  const {result} = await renderHook(() => useFetched({key: ['broken'], fetch: broken}))

  await waitFor(() => expect(result.current).toMatchObject({status: 'failed', message: undefined}))
  // `[^]` also matches line breaks, which a dot would not.
  expect(takeCrashes()).toEqual([expect.stringMatching(/rows is undefined[^]*Loading "broken"/)])
})

test('a reload brings the new answer, and a failed one leaves the last', async () => {
  sandbox.fail({path, body: {status: true, data: ['a']}})
  const {result} = await renderHook(useProbe)
  await waitFor(() => expect(result.current.data).toEqual(['a']))

  sandbox.fail({path, body: {status: true, data: ['b']}})
  await act(() => reloadReads('probe'))
  await waitFor(() => expect(result.current.data).toEqual(['b']))

  sandbox.fail({path, status: 500, body: no})
  await act(() => reloadReads('probe'))
  // Waits for the message, because status and data are the same before and after the failed
  // reload: `reloadReads` leaves data without later pages in the cache.
  await waitFor(() => expect(result.current.message).toBe('Habis'))
  expect(result.current).toMatchObject({status: 'ready', data: ['b']})
})

test('a reload that another one overtakes ends with the answer of that one', async () => {
  sandbox.fail({path, body: {status: true, data: ['before']}})
  const {result} = await renderHook(useProbe)
  await waitFor(() => expect(result.current.data).toEqual(['before']))

  // Held back so that this reload is still running when the next one overtakes it.
  const slow = sandbox.fail({path, hold: true, body: {status: true, data: ['after']}})
  // Reads the cache at the moment the promise ends, so ending early, on the cancelled load, would
  // give "before".
  const dataAtTheEnd = reloadFetched(probe).then(() => queryClient.getQueryData(probe.key))
  // The first request was the initial load and the second is the held one, so there is now a
  // running load to cancel.
  await waitFor(() => expect(sandbox.requestsTo(path)).toHaveLength(2))
  await act(async () => void reloadReads('probe'))
  slow.release()
  expect(await dataAtTheEnd).toMatchObject({data: ['after']})
})
