import {useEffect, useState} from 'react'

import {afterNextPaint} from '../timing'

/**
 * False until the component has been painted once. What a screen can do without at first waits for
 * this, so that the screen appears sooner.
 */
export function useHasPainted() {
  const [hasPainted, setHasPainted] = useState(false)
  useEffect(() => afterNextPaint(() => setHasPainted(true)), [])
  return hasPainted
}
