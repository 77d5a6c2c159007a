import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type CSSProperties,
  type SyntheticEvent,
} from 'react'

import {listenTo} from '@/platform/common/browserPage'

import type {Playback, VideoSurfaceProps} from './playback'

/** An iPhone can only show its own player in full screen. */
type IPhoneVideo = {webkitSupportsFullscreen?: boolean; webkitEnterFullscreen?: () => void}

export function VideoSurface({uri, autoPlay, ref, onChange}: VideoSurfaceProps) {
  const element = useRef<HTMLVideoElement & IPhoneVideo>(null)
  const [isFullScreen, setFullScreen] = useState(false)

  useEffect(
    () =>
      listenTo(document, 'fullscreenchange', () =>
        setFullScreen(document.fullscreenElement === element.current),
      ),
    [],
  )

  useImperativeHandle(ref, () => ({
    // If the browser refuses to play the video, it stays paused, and the controls show that.
    play: () => void element.current?.play().catch(() => {}),
    pause: () => element.current?.pause(),
    seek(seconds) {
      if (element.current) element.current.currentTime = seconds
    },
    enterFullScreen() {
      const video = element.current
      if (video?.requestFullscreen) void video.requestFullscreen().catch(() => {})
      else if (video?.webkitSupportsFullscreen) video.webkitEnterFullscreen?.()
    },
  }))

  const report = ({currentTarget: video}: SyntheticEvent<HTMLVideoElement>) =>
    onChange({
      status: statusOf(video),
      isPlaying: !video.paused,
      positionSeconds: video.currentTime,
      durationSeconds: Number.isFinite(video.duration) ? video.duration : 0,
    })

  return (
    <video
      ref={element}
      data-testid="videoTI"
      src={uri}
      autoPlay={autoPlay}
      playsInline
      // Full screen shows only the video, without the app's controls.
      controls={isFullScreen}
      onLoadedMetadata={report}
      onDurationChange={report}
      onCanPlay={report}
      onWaiting={report}
      onPlay={report}
      onPause={report}
      onTimeUpdate={report}
      onError={report}
      style={FILL}
    />
  )
}

/** A paused video is ready once it has metadata: some browsers load no more until it plays. */
function statusOf(video: HTMLVideoElement): Playback['status'] {
  if (video.error) return 'failed'
  const needed = video.paused ? video.HAVE_METADATA : video.HAVE_FUTURE_DATA
  return video.readyState >= needed ? 'ready' : 'loading'
}

const FILL: CSSProperties = {position: 'absolute', width: '100%', height: '100%'}
