/*
 * Draws a switch whose state belongs to the parent. A press calls `toggle` with the opposite of
 * `isOn`; when the parent passes that value back, the word and the knob's colour change at once
 * and an effect slides the knob over.
 */
import {useEffect} from 'react'
import {Animated, StyleSheet} from 'react-native'

import {HAS_NATIVE_DRIVER} from '../browserManners'
import {Image} from '../picture/Image'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {images} from '../theme/images'
import {radius, spacings} from '../theme/metrics'
import {useAnimatedNumber} from '../useAnimatedNumber'
import {View} from '../View'
import {PressArea} from './PressArea'

/**
 * How far the knob slides. The switch is this much wider than the knob, so the knob ends flush
 * with the right edge.
 */
const KNOB_TRAVEL = 26

type Props = {
  isOn: boolean
  /**
   * Gets the wanted state, not the current one.
   */
  toggle?: (isOn: boolean) => void
  /** Leaves out the words "Buka" and "Tutup". */
  isEditProfile?: boolean
  /** What it switches, for screen readers. */
  label?: string
  disabled?: boolean
}

/** An on/off switch. Its knob moves only when the parent passes the new `isOn`. */
export function ToggleSwitch({isOn, toggle, isEditProfile, label, disabled}: Props) {
  // Starts at the end that fits `isOn`, so that a switch which is on at first needn't slide there.
  const offset = useAnimatedNumber(isOn ? KNOB_TRAVEL : 0)
  // Also the name for screen readers if there is no `label`; it then changes with the state.
  const word = isOn ? 'Buka' : 'Tutup'

  useEffect(() => {
    // Switching on springs the knob to 26, while switching off glides it back to 0 in 250 ms.
    const move = isOn
      ? Animated.spring(offset, {toValue: KNOB_TRAVEL, useNativeDriver: HAS_NATIVE_DRIVER})
      : Animated.timing(offset, {toValue: 0, duration: 250, useNativeDriver: HAS_NATIVE_DRIVER})
    move.start()
    // If `isOn` changes midway, the old movement ends before the next one starts on the same
    // `offset`.
    return () => move.stop()
  }, [isOn, offset])

  return (
    <View row alignItems="center" gap={spacings.space10}>
      {!isEditProfile && <Text type={isOn ? 'fs16fw600Primary' : 'fs16fw600DarkGrey'}>{word}</Text>}
      <PressArea
        role="switch"
        aria-checked={isOn}
        aria-label={label ?? word}
        hitSlop={spacings.space10}
        onPress={() => toggle?.(!isOn)}
        disabled={disabled}
        style={[styles.switch, disabled && styles.faded]}
      >
        <Image source={images.iconSwitchTrack} style={styles.track} />
        <Animated.View
          style={[styles.knob, isOn && styles.knobOn, {transform: [{translateX: offset}]}]}
        />
      </PressArea>
    </View>
  )
}

const styles = StyleSheet.create({
  switch: {
    width: KNOB_TRAVEL + spacings.space25,
    height: spacings.space25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  faded: {opacity: 0.4},
  track: {width: spacings.space44, height: spacings.space24},
  knob: {
    position: 'absolute',
    left: 0,
    width: spacings.space25,
    height: spacings.space25,
    borderRadius: radius.round30,
    backgroundColor: colors.disabledBorder,
  },
  knobOn: {backgroundColor: colors.primary},
})
