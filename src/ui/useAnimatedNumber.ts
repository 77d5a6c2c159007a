import {useState} from 'react'
import {Animated} from 'react-native'

/** One animated value for the life of a component; the browser's React Native has no such hook. */
export function useAnimatedNumber(start: number) {
  const [value] = useState(() => new Animated.Value(start))
  return value
}
