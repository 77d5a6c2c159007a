import {useEffect, useEffectEvent} from 'react'

/** Runs once after the first render. A function that it returns runs at unmount. */
export function useMountEffect(effect: () => unknown) {
  const run = useEffectEvent(effect)

  useEffect(() => {
    const cleanUp = run()
    return typeof cleanUp === 'function' ? () => cleanUp() : undefined
  }, [])
}
