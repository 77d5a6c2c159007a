import {useEffect, useEffectEvent, useRef} from 'react'

import type {TaskHandle} from './useTask'

/**
 * Calls `onDone` at the end of the latest run. Older runs that are still going are not reported.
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
