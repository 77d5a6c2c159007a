import {pushDestination} from '@/core/navigation/openRoute'
import type {Destination} from '@/core/navigation/routes'
import {changeRow} from '@/core/query/changeRow'
import {refetchPages} from '@/core/query/useCatchUp'
import type {PagedListSource} from '@/core/query/usePagedList'

import {isUnread} from '../rules'
import {DoReadOne} from '../state'
import type {HubNotification, MarketNotification} from '../types'

/** Handles a press on a notice: marks it as read at once, and opens what it is about. */
export function useOpenNotice<Notice extends HubNotification | MarketNotification>(
  list: PagedListSource<Notice>,
) {
  const readOne = DoReadOne()

  /**
   * A list that was requested before the press may show the notice as unread again, so the list is
   * reloaded.
   */
  async function read(id: string) {
    changeRow(list, id, row => ({...row, read_status: 1}))
    await readOne.execute(id)
    await refetchPages(list)
  }

  return (notice: Notice, target: Destination | undefined) => {
    if (notice.id && isUnread(notice)) void read(notice.id)
    if (target) pushDestination(target)
  }
}
