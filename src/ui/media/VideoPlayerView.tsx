/*
 * Draws a video with controls that hide during playback. The surface reports a whole `Playback`
 * through `onChange`, which is stored here and handed to the controls, while their presses go back
 * to the surface through the `video` ref. The stored state and the address decide which status the
 * parent is told and whether the failure text, the controls or the area that brings them back is
 * drawn.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'

import {PressArea} from '../buttons/PressArea'
import {Text} from '../Text'
import {MediaControl} from './MediaControl'
import type {Playback, VideoHandle} from './playback'
import {VideoSurface} from './VideoSurface'

const CONTROLS_STAY_MS = 3000
const START: Playback = {
  status: 'loading',
  isPlaying: false,
  positionSeconds: 0,
  durationSeconds: 0,
}

type Props = {
  uri: string
  autoPlay?: boolean
  spinnerColor?: string
  /** The status returns to "loading" whenever the video waits for the network. */
  onStatusChange?: (status: Playback['status']) => void
  /** Without a style, the player fills its parent. */
  style?: StyleProp<ViewStyle>
}

/** A video with its controls. It pauses when its screen is left. */
export function VideoPlayerView(props: Props) {
  // The address is the key, so a new one mounts a fresh player, and no position or failure carries
  // over.
  return <Player key={props.uri} {...props} />
}

function Player({uri, autoPlay = false, spinnerColor, onStatusChange, style = styles.fill}: Props) {
  const video = useRef<VideoHandle>(null)
  const [playback, setPlayback] = useState(START)
  const [areControlsWanted, setControlsWanted] = useState(true)
  const isOnScreen = useIsOnScreen()
  const {isPlaying, positionSeconds, durationSeconds} = playback
  // Without an address no surface is mounted to report anything, so the failure is derived here.
  const status = uri ? playback.status : 'failed'
  // Loading comes before playing: a video that waits for the network shows its controls, even if
  // the timer has hidden them.
  const state = status === 'loading' ? 'loading' : isPlaying ? 'playing' : 'paused'

  // An effect event reads the newest callback, so a parent that passes a new function on each
  // render is not told the same status again.
  const tellStatus = useEffectEvent(() => onStatusChange?.(status))
  useEffect(() => tellStatus(), [status])

  useEffect(() => {
    // Coming back to the screen does not resume playback. The ref is empty while the failure text
    // stands in place of the surface.
    if (!isOnScreen) video.current?.pause()
  }, [isOnScreen])

  // Counts the seeks: each one restarts the wait after which the controls disappear.
  const [seeks, setSeeks] = useState(0)
  useEffect(() => {
    if (!isPlaying || !areControlsWanted) return
    // A seek 2000 ms into the wait clears this timer and starts another, so the controls leave
    // about 5000 ms after playback began.
    const timer = setTimeout(() => setControlsWanted(false), CONTROLS_STAY_MS)
    return () => clearTimeout(timer)
  }, [isPlaying, areControlsWanted, seeks])

  function seek(seconds: number) {
    video.current?.seek(seconds)
    // Storing the position at once keeps the bar from falling back to the old place until the
    // surface reports again.
    setPlayback({...playback, positionSeconds: seconds})
    setSeeks(seeks + 1)
  }

  return (
    <View style={[styles.stage, style]}>
      {status === 'failed' ? (
        <Text center type="fs16fw400DarkGrey">
          Video tidak dapat diputar
        </Text>
      ) : (
        <>
          <VideoSurface ref={video} uri={uri} autoPlay={autoPlay} onChange={setPlayback} />
          {state === 'playing' && !areControlsWanted ? (
            <PressArea
              isQuiet
              aria-label="Tampilkan kontrol video"
              onPress={() => setControlsWanted(true)}
              style={StyleSheet.absoluteFill}
            />
          ) : (
            <MediaControl
              state={state}
              spinnerColor={spinnerColor}
              positionSeconds={positionSeconds}
              durationSeconds={durationSeconds}
              onPlayPause={() => (isPlaying ? video.current?.pause() : video.current?.play())}
              onSeek={seek}
              onFullScreen={() => video.current?.enterFullScreen()}
            />
          )}
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  stage: {justifyContent: 'center', overflow: 'hidden', backgroundColor: 'black'},
  fill: {flex: 1},
})
