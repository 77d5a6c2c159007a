import {pushDestination} from '@/core/navigation/openRoute'
import type {Destination} from '@/core/navigation/routes'
import {changeRow} from '@/core/query/changeRow'
import type {PagedListSource} from '@/core/query/usePagedList'

import {isUnread} from '../rules'
import {DoReadOne} from '../state'
import type {HubNotification, MarketNotification} from '../types'

/** A press on a notice of this list: it looks read at once, and opens what it is about. */
export function useOpenNotice<Notice extends HubNotification | MarketNotification>(
  list: PagedListSource<Notice>,
  {reloadsHub = false} = {},
) {
  const readOne = DoReadOne()

  return (notice: Notice, target: Destination | undefined) => {
    if (notice.id && isUnread(notice)) {
      changeRow(list, notice.id, row => ({...row, read_status: 1}))
      void readOne.execute(notice.id, reloadsHub)
    }
    if (target) pushDestination(target)
  }
}
