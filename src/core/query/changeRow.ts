import type {InfiniteData} from '@tanstack/react-query'

import type {PagedResponse} from '../api/envelope'
import {queryClient} from './queryClient'
import {readKey} from './useLiveKey'
import type {PagedListSource} from './usePagedList'

/** Shows a change before the server has answered. The list's next load brings the server's row. */
export function changeRow<Row extends {id: string}>(
  {key}: PagedListSource<Row>,
  id: string,
  change: (row: Row) => Partial<Row>,
) {
  const changed = (row: Row) => (id && row.id === id ? {...row, ...change(row)} : row)

  queryClient.setQueryData<InfiniteData<PagedResponse<Row>>>(
    readKey(key),
    list =>
      list && {...list, pages: list.pages.map(page => ({...page, data: page.data?.map(changed)}))},
  )
}
