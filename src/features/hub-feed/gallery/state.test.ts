/*
 * Checks against the sandbox server that the gallery's source, read through usePagedList, asks for
 * the right pages and knows when to stop.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native'

import {RAZUR_FEED_GALLERY} from '@/core/api/endpoints'
import {usePagedList} from '@/core/query/usePagedList'
import {setUpSandbox, signInAs} from '@/testing/setUpSandbox'

import {fetchListGallery} from './state'

const sandbox = setUpSandbox()

test('a gallery is asked for page by page, until one is empty', async () => {
  const {id} = signInAs('buyer')
  const {result} = await renderHook(() =>
    usePagedList(fetchListGallery({type: 'foto', memberId: id})),
  )

  // Asks for more after page 1 and again after page 2. The 20 rows come as 15 and 5, and the short
  // second page does not end the list; the empty third one does.
  for (const loadedPages of [1, 2]) {
    await waitFor(() => expect(result.current.pages).toHaveLength(loadedPages))
    await act(async () => result.current.fetchNextPage())
  }

  await waitFor(() => expect(result.current.hasNextPage).toBe(false))
  expect(result.current.rows).toHaveLength(20)
  expect(sandbox.requestsTo(RAZUR_FEED_GALLERY).map(request => request.query)).toEqual(
    ['1', '2', '3'].map(page => ({type: 'foto', page, limit: '15', memberid: id})),
  )
})
