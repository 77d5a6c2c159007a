import {useImperativeHandle, useRef, type CSSProperties, type SyntheticEvent} from 'react'

import type {Playback, VideoSurfaceProps} from './playback'

export function VideoSurface({uri, autoPlay, ref, onChange}: VideoSurfaceProps) {
  const element = useRef<HTMLVideoElement>(null)

  useImperativeHandle(ref, () => ({
    // If the browser refuses to play the video, it stays paused, and the controls show that.
    play: () => void element.current?.play().catch(() => {}),
    pause: () => element.current?.pause(),
    seek(seconds) {
      if (element.current) element.current.currentTime = seconds
    },
    enterFullScreen: () => void element.current?.requestFullscreen?.().catch(() => {}),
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
