/*
 * Draws its content shifted down by an animated offset, which an effect takes from `distance` to 0
 * in 200 ms, fast at first and slower towards the end.
 */
import {useEffect, type ReactNode} from 'react'
import {Animated, Easing, type StyleProp, type ViewStyle} from 'react-native'

import {HAS_NATIVE_DRIVER} from '../browserManners'
import {useAnimatedNumber} from '../useAnimatedNumber'

type Props = {distance: number; style?: StyleProp<ViewStyle>; children: ReactNode}

/** Slides its content up into place when it appears, from `distance` points below. */
export function Rise({distance, style, children}: Props) {
  const offset = useAnimatedNumber(distance)

  useEffect(() => {
    const rise = Animated.timing(offset, {
      toValue: 0,
      duration: 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: HAS_NATIVE_DRIVER,
    })
    rise.start()
    // An unmount within the 200 ms stops the timing, so it doesn't keep driving an offset that
    // nothing draws.
    return () => rise.stop()
  }, [offset])

  return (
    <Animated.View style={[style, {transform: [{translateY: offset}]}]}>{children}</Animated.View>
  )
}
