import {useState} from 'react'
import {Animated} from 'react-native'

/** Replaces React Native's `useAnimatedValue`, which does not exist in a browser. */
export function useAnimatedNumber(start: number) {
  const [value] = useState(() => new Animated.Value(start))
  return value
}
