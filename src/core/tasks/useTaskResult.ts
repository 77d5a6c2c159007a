import {useEffect, useEffectEvent, useRef} from 'react'

import type {TaskHandle} from './useTask'

/** Calls `onDone` once for each run of the handle that ends. A run that threw has no result. */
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
