import type {Ref} from 'react'

export type Playback = {
  status: 'loading' | 'ready' | 'failed'
  isPlaying: boolean
  positionSeconds: number
  /** 0 until it is known. */
  durationSeconds: number
}

export type VideoHandle = {
  /** Called after the end of the video, starts again from the beginning. */
  play(): void
  pause(): void
  seek(seconds: number): void
  enterFullScreen(): void
}

/** `VideoSurface` draws the video without controls, and fills its parent. */
export type VideoSurfaceProps = {
  uri: string
  autoPlay: boolean
  ref: Ref<VideoHandle>
  onChange: (playback: Playback) => void
}
