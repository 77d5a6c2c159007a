/*
 * Reports a visit to an event, then refreshes the counters and the event inbox without waiting for
 * the inbox.
 */
import type {Answer} from '@/core/api/envelope'
import type {Task} from '@/core/tasks/runTask'
import {useTask} from '@/core/tasks/useTask'
import {refreshCounters} from '@/shared/notifications/counters'

import {clickEvent} from '../api'
import {refetchInbox} from '../inboxState'

const clickEventResponse: Task<[id: string], Answer> = store => async id => {
  // If this rejects, neither refresh runs.
  const answer = await clickEvent(id)
  refreshCounters(store)
  void refetchInbox('event')
  return answer
}

export const DoClickEvent = () => useTask(clickEventResponse)
