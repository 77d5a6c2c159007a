/*
 * Drives two rows through one place. Each turn moves its row in, waits on a timer, then moves it
 * out and passes the turn on, which reruns the effect for the other row. Off screen no timer runs,
 * and on return the current turn starts again with its full time.
 */
import {useEffect, useState} from 'react'
import {Animated, Easing, useWindowDimensions} from 'react-native'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {HAS_NATIVE_DRIVER} from '@/ui/browserManners'
import {spacings} from '@/ui/theme/metrics'
import {useAnimatedNumber} from '@/ui/useAnimatedNumber'

/**
 * offsetOf maps 0 to +distance, 1 to 0 and 2 to -distance, so a rising position moves the row up.
 */
const [BELOW, IN_PLACE, ABOVE] = [0, 1, 2]
const MOVE_MS = 300
const FIRST_TURN_MS = 3300
const SECOND_TURN_MS = 3000

/** Shows two rows in turn in the same place: each moves in from below and out at the top. */
export function useAlternatingRows() {
  const first = useAnimatedNumber(BELOW)
  const second = useAnimatedNumber(BELOW)
  const [turn, setTurn] = useState<0 | 1>(0)
  const isOnScreen = useIsOnScreen()
  const distance = spacings.space50 * useWindowDimensions().fontScale

  useEffect(() => {
    if (!isOnScreen) return
    const row = turn === 0 ? first : second
    move(row, IN_PLACE).start()

    const timer = setTimeout(
      () => {
        // The jump back below waits for the end of the move, as setValue would cut a running one
        // short.
        move(row, ABOVE).start(() => row.setValue(BELOW))
        setTurn(turn === 0 ? 1 : 0)
      },
      turn === 0 ? FIRST_TURN_MS : SECOND_TURN_MS,
    )
    return () => clearTimeout(timer)
  }, [first, second, turn, isOnScreen])

  return {turn, offsets: [offsetOf(first, distance), offsetOf(second, distance)]}
}

const move = (position: Animated.Value, toValue: number) =>
  Animated.timing(position, {
    toValue,
    duration: MOVE_MS,
    easing: Easing.linear,
    useNativeDriver: HAS_NATIVE_DRIVER,
  })

const offsetOf = (position: Animated.Value, distance: number) =>
  position.interpolate({
    inputRange: [BELOW, ABOVE],
    outputRange: [distance, -distance],
    extrapolate: 'clamp',
  })
