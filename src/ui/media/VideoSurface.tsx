import {useVideoPlayer, VideoView} from 'expo-video'
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet} from 'react-native'

import type {VideoSurfaceProps} from './playback'

const TICK_SECONDS = 0.5
/** This close to its end, a video counts as ended, since a player may stop a little early. */
const END_MARGIN_SECONDS = 0.1
const EVENTS = ['statusChange', 'playingChange', 'timeUpdate'] as const
const STATUSES = {idle: 'ready', loading: 'loading', readyToPlay: 'ready', error: 'failed'} as const

export function VideoSurface({uri, autoPlay, ref, onChange}: VideoSurfaceProps) {
  const view = useRef<VideoView>(null)
  const [isFullScreen, setFullScreen] = useState(false)
  const player = useVideoPlayer(uri, created => {
    created.timeUpdateEventInterval = TICK_SECONDS
    if (autoPlay) created.play()
  })

  const report = useEffectEvent(() => {
    // Android's player is idle before a video has loaded, and again at its end.
    const hasNotBegun = player.status === 'idle' && player.duration <= 0
    onChange({
      status: hasNotBegun ? 'loading' : STATUSES[player.status],
      isPlaying: player.playing,
      positionSeconds: player.currentTime,
      durationSeconds: Math.max(0, player.duration),
    })
  })

  useEffect(() => {
    const subscriptions = EVENTS.map(event => player.addListener(event, () => report()))
    // A local file can be ready before these listeners are added, so ask for its status now.
    report()
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [player])

  const seek = (seconds: number) => player.seekBy(seconds - player.currentTime)

  useImperativeHandle(ref, () => ({
    play() {
      if (player.duration > 0 && player.currentTime >= player.duration - END_MARGIN_SECONDS) seek(0)
      player.play()
    },
    pause: () => player.pause(),
    seek,
    enterFullScreen: () => void view.current?.enterFullscreen(),
  }))

  return (
    <VideoView
      ref={view}
      testID="videoTI"
      player={player}
      contentFit="contain"
      surfaceType="surfaceView"
      // Android's full screen shows only the video, without the app's controls. So the player draws
      // its own controls there.
      nativeControls={isFullScreen}
      onFullscreenEnter={() => setFullScreen(true)}
      onFullscreenExit={() => setFullScreen(false)}
      style={StyleSheet.absoluteFill}
    />
  )
}
