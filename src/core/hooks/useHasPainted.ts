import {useEffect, useState} from 'react'

import {afterNextPaint} from '../timing'

/**
 * False until the component has been painted once. Screens leave out their less important parts
 * until then, so that the rest appears sooner.
 */
export function useHasPainted() {
  const [hasPainted, setHasPainted] = useState(false)
  useEffect(() => afterNextPaint(() => setHasPainted(true)), [])
  return hasPainted
}
