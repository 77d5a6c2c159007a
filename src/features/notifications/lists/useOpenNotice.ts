import {pushDestination} from '@/core/navigation/openRoute'
import type {Destination} from '@/core/navigation/routes'
import {changeRow} from '@/core/query/changeRow'
import {refetchPages} from '@/core/query/useCatchUp'
import type {PagedListSource} from '@/core/query/usePagedList'

import {isUnread} from '../rules'
import {DoReadOne} from '../state'
import type {HubNotification, MarketNotification} from '../types'

/** A press on a notice of this list: it looks read at once, and opens what it is about. */
export function useOpenNotice<Notice extends HubNotification | MarketNotification>(
  list: PagedListSource<Notice>,
) {
  const readOne = DoReadOne()

  /** An answer that was on its way has the notice unread, so the list asks again. */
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
