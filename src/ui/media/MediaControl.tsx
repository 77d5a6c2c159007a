/*
 * Draws play, skip and seek controls from the props alone and reports each press through a
 * callback. Nothing here moves the position: after `onSeek` or `onPlayPause`, the controls change
 * only when the caller passes new props. Times are in seconds, except at the `SeekBar`, which
 * works with shares of the duration.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {PressArea} from '../buttons/PressArea'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'
import {SeekBar} from './SeekBar'

/**
 * Used for the jump, the labels and the drawn numbers, so that they always agree.
 */
const SKIP_SECONDS = 10

type Props = {
  /**
   * While loading, a spinner replaces the play icon and that button is disabled. The skip buttons
   * and the bar still work.
   */
  state: 'loading' | 'playing' | 'paused'
  /**
   * May be a fraction; the clock rounds it down.
   */
  positionSeconds: number
  durationSeconds: number
  /**
   * Called for both playing and pausing, so the caller has to tell from its own state which is
   * meant.
   */
  onPlayPause: () => void
  /**
   * Gets the new position counted from the start, not the distance to move.
   */
  onSeek: (seconds: number) => void
  /** Without it, the button for full screen is not drawn. */
  onFullScreen?: () => void
  spinnerColor?: string
}

/** The controls of a video, drawn over their parent. The caller keeps the player's state. */
export function MediaControl({
  state,
  positionSeconds,
  durationSeconds,
  onPlayPause,
  onSeek,
  onFullScreen,
  spinnerColor = colors.white,
}: Props) {
  // Keeps the target between 0 and the duration. At 4 seconds, going back 10 gives -6 and so 0; at
  // 95 of 100, going on 10 gives 105 and so 100.
  const skip = (seconds: number) =>
    onSeek(Math.min(durationSeconds, Math.max(0, positionSeconds + seconds)))

  // The bar gets 30 of 120 seconds as 0.25, and a share of 0.5 that it reports becomes second 60.
  return (
    <View style={styles.layer}>
      <View row alignItems="center" gap={spacings.space24}>
        <PressArea
          aria-label={`Mundur ${SKIP_SECONDS} detik`}
          onPress={() => skip(-SKIP_SECONDS)}
          style={styles.button}
        >
          <Text type="fs18fw700White">{`-${SKIP_SECONDS}`}</Text>
        </PressArea>
        <PressArea
          aria-label={state === 'playing' ? 'Jeda' : 'Putar'}
          disabled={state === 'loading'}
          onPress={() => onPlayPause()}
          style={[styles.button, styles.play]}
        >
          {state === 'loading' ? (
            <ActivityIndicator size="large" color={spinnerColor} />
          ) : (
            <Icon
              name={state === 'playing' ? 'iconPause' : 'iconPlayVideo'}
              size={spacings.space22}
            />
          )}
        </PressArea>
        <PressArea
          aria-label={`Maju ${SKIP_SECONDS} detik`}
          onPress={() => skip(SKIP_SECONDS)}
          style={styles.button}
        >
          <Text type="fs18fw700White">{`+${SKIP_SECONDS}`}</Text>
        </PressArea>
      </View>
      <View row style={styles.bottom}>
        <Text type="fs14fw600White">{toClock(positionSeconds)}</Text>
        <SeekBar
          progress={positionSeconds / durationSeconds}
          onSeek={share => onSeek(share * durationSeconds)}
        />
        <Text type="fs14fw600White">{toClock(durationSeconds)}</Text>
        {onFullScreen && (
          <PressArea aria-label="Layar penuh" onPress={() => onFullScreen()} style={styles.corner}>
            <Icon name="iconFullScreen" size={spacings.space18} />
          </PressArea>
        )}
      </View>
    </View>
  )
}

/** 65 gives "1:05". */
function toClock(seconds: number) {
  // Rounding down first keeps 59.9 at "0:59". `|| 0` turns NaN, as from a duration not yet known,
  // into "0:00". Hours are not split off: 3725 gives "62:05".
  const whole = Math.floor(seconds) || 0
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`
}

/**
 * `layer` covers the parent and centres the buttons. `bottom` is taken out of that flow, so the
 * bar does not push them up from the middle.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.containerBackgroundColorMediaControls,
  },
  button: {
    width: spacings.space52,
    height: spacings.space52,
    borderRadius: radius.round30,
    backgroundColor: colors.backgroundColorBottomLikeSection,
    alignItems: 'center',
    justifyContent: 'center',
  },
  play: {
    borderWidth: 1,
    borderColor: colors.playButtonBorderColorMediaControls,
  },
  bottom: {
    position: 'absolute',
    bottom: 0,
    left: spacings.space12,
    right: spacings.space12,
    alignItems: 'center',
    gap: spacings.space10,
  },
  corner: {paddingVertical: spacings.space10, paddingLeft: spacings.space6},
})
