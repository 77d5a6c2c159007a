import type {Ref} from 'react'

export type Playback = {
  status: 'loading' | 'ready' | 'failed'
  isPlaying: boolean
  positionSeconds: number
  /** 0 until it is known. */
  durationSeconds: number
}

export type VideoHandle = {
  /** From the start again, when the video has ended. */
  play(): void
  pause(): void
  seek(seconds: number): void
  enterFullScreen(): void
}

/** The bare picture of a video, fitted whole into its parent. */
export type VideoSurfaceProps = {
  uri: string
  autoPlay: boolean
  ref: Ref<VideoHandle>
  onChange: (playback: Playback) => void
}
