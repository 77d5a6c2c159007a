import {useEffect, useEffectEvent, useRef} from 'react'

import type {TaskHandle} from './useTask'

/**
 * Calls `onDone` once when the handle's latest run has ended, with its result or with the error
 * that it threw. A run that ends after a newer one has started is not reported.
 */
export function useTaskResult<Args extends unknown[], Result>(
  {taskId, success, data, error}: TaskHandle<Args, Result>,
  onDone: (result: Result | undefined, error: unknown) => void,
) {
  const handledTaskId = useRef(0)
  const report = useEffectEvent(() => onDone(data, error))
  const hasEnded = success || error !== undefined

  useEffect(() => {
    if (!hasEnded || taskId === handledTaskId.current) return
    handledTaskId.current = taskId
    report()
  }, [taskId, hasEnded])
}
