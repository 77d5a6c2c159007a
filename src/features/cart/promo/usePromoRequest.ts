/*
 * Runs promo requests as one exclusive task under the given key: `execute` awaits the request,
 * then hands its answer to `onAnswer`.
 */
import type {Answer} from '@/core/api/envelope'
import {useExclusiveTask} from '@/core/tasks/useExclusiveTask'

export function usePromoRequest(key: string) {
  const {execute, loading} = useExclusiveTask(
    key,
    () => async (request: () => Promise<Answer>, onAnswer: (answer: Answer) => void) =>
      onAnswer(await request()),
  )
  return {run: execute, loading}
}
