import {pushDestination} from '@/core/navigation/openRoute'
import type {Destination} from '@/core/navigation/routes'
import {changeRow} from '@/core/query/changeRow'
import {refetchPages} from '@/core/query/useCatchUp'
import type {PagedListSource} from '@/core/query/usePagedList'

import {isUnread} from '../rules'
import {DoReadOne} from '../state'
import type {HubNotification, MarketNotification} from '../types'

/**
 * Returns a function to call when a notice of this list is pressed. It marks the notice as read at
 * once, and opens what the notice is about.
 */
export function useOpenNotice<Notice extends HubNotification | MarketNotification>(
  list: PagedListSource<Notice>,
) {
  const readOne = DoReadOne()

  /**
   * Marks the notice as read, and then reloads the list. Without that, the answer to a list request
   * that was sent earlier would show the notice as unread again.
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
