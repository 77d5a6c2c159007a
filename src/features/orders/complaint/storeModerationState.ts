import type {Answer} from '@/core/api/envelope'
import {sToken} from '@/core/member/cells'
import type {PagedListSource} from '@/core/query/usePagedList'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'
import {refreshCounters} from '@/shared/notifications/counters'

import {postComplaintRead} from '../complaintChat/api'
import {fetchChats, type ComplaintRecord} from './api'

/** The complaints against the member's store. */
export const fetchListChat = (): PagedListSource<ComplaintRecord> => ({
  // Begins like the key of the store's chat inbox, so that reloading the inbox reloads the
  // complaints.
  key: ['fetchListstoreChat', sToken, 'store', 'moderation'],
  fetchPage: page => fetchChats({page}),
})

/** Marks a complaint as read by the buyer ("member") or by the store. */
export const readOneTask: Task<[caseId: string, type: 'member' | 'store'], Answer> =
  cells => async (id, type) => {
    const answer = await postComplaintRead({id, type})
    refreshCounters(cells)
    return answer
  }

export const DoReadOne = () => useTask(readOneTask)
