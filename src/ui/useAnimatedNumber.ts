import {useState} from 'react'
import {Animated} from 'react-native'

/**
 * An animated value that lives as long as its component. React Native's own hook for it,
 * `useAnimatedValue`, does not exist in a browser.
 */
export function useAnimatedNumber(start: number) {
  const [value] = useState(() => new Animated.Value(start))
  return value
}
