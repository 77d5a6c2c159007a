import {useEffect, useState} from 'react'

import {afterNextPaint} from '../timing'

/** Lets a screen leave out its less important parts until the rest has been painted. */
export function useHasPainted() {
  const [hasPainted, setHasPainted] = useState(false)
  useEffect(() => afterNextPaint(() => setHasPainted(true)), [])
  return hasPainted
}
