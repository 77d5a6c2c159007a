import type {Answer} from '@/core/api/envelope'
import {useExclusiveTask} from '@/core/tasks/useExclusiveTask'

/** Runs one button's promo request at a time, and hands its answer on. */
export function usePromoRequest(key: string) {
  const {execute, loading} = useExclusiveTask(
    key,
    () => async (request: () => Promise<Answer>, onAnswer: (answer: Answer) => void) =>
      onAnswer(await request()),
  )
  return {run: execute, loading}
}
