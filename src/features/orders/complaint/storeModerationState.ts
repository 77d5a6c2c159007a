import type {Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import type {PagedListSource} from '@/core/query/usePagedList'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'
import {refreshCounters} from '@/shared/notifications/counters'

import {postComplaintRead} from '../complaintChat/api'
import {fetchChats, type ComplaintRecord} from './api'

/** Shares its identifier with the store's chat inbox, whose reload loads both. */
export const fetchListChat = (): PagedListSource<ComplaintRecord> => ({
  key: ['fetchListstoreChat', sToken, 'store', 'moderation'],
  fetchPage: page => fetchChats({page}),
})

/** Marks a case as read, for either side. The counters are asked for whatever came of it. */
export const readOneTask: Task<[caseId: string, type: 'member' | 'store'], Answer> =
  cells => async (id, type) => {
    const answer = await postComplaintRead({id, type})
    refreshCounters(cells)
    return answer
  }

export const DoReadOne = () => useTask(readOneTask)
