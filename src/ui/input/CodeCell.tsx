/*
 * Draws one box of a code and springs its size when a secret digit arrives or goes. One flag sets
 * both the spring's goal and the dot's fill and round shape, so they change together. The parent
 * decides which box has the caret and which colour marks it.
 */
import {useEffect} from 'react'
import {Animated, StyleSheet} from 'react-native'

import {HAS_NATIVE_DRIVER} from '../browserManners'
import {Pulse} from '../feedback/Pulse'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {useAnimatedNumber} from '../useAnimatedNumber'

type Props = {digit?: string; hasCaret: boolean; isSecure: boolean; color: string}

const DOT_SCALE = 0.2

/** One digit of a code. A secret digit is never drawn: its box shrinks to a dot. */
export function CodeCell({digit, hasCaret, isSecure, color}: Props) {
  // An empty place has no digit, so its box keeps its full size even in a secret code.
  const isDot = isSecure && digit !== undefined
  const scale = useAnimatedNumber(isDot ? DOT_SCALE : 1)

  useEffect(() => {
    const spring = Animated.spring(scale, {
      toValue: isDot ? DOT_SCALE : 1,
      speed: 30,
      bounciness: 4,
      useNativeDriver: HAS_NATIVE_DRIVER,
    })
    spring.start()
    // Stops the old spring before a new one drives the same scale, and when the box unmounts.
    return () => spring.stop()
  }, [isDot, scale])

  return (
    <Animated.View
      style={[
        styles.cell,
        (hasCaret || digit !== undefined) && {borderColor: color},
        isDot && {backgroundColor: color, borderRadius: radius.round50},
        {transform: [{scale}]},
      ]}
    >
      {digit !== undefined && !isSecure && <Text type="fs24fw700White">{digit}</Text>}
      {hasCaret && <Pulse style={styles.caret} />}
    </Animated.View>
  )
}

/**
 * Only the bottom border has a width, so the colour of a filled or current box shows as a line
 * under it.
 */
const styles = StyleSheet.create({
  cell: {
    width: spacings.space40,
    height: spacings.space40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round8,
    borderBottomWidth: 1,
    borderColor: colors.shades4,
    backgroundColor: colors.backgroundImage,
  },
  caret: {width: spacings.space2, height: spacings.space20, backgroundColor: colors.white},
})
