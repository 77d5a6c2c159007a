import {useEffect, useState} from 'react'

import {afterNextPaint} from '../timing'

/** False until what it is called in has been painted: for what the first look can do without. */
export function useHasPainted() {
  const [hasPainted, setHasPainted] = useState(false)
  useEffect(() => afterNextPaint(() => setHasPainted(true)), [])
  return hasPainted
}
