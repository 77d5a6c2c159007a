import type {ImagePickerResult} from 'expo-image-picker'
import {createElement, useState} from 'react'
import {View} from 'react-native'

const cancelled = async (): Promise<ImagePickerResult> => ({canceled: true, assets: null})

/** Behaves as if the member cancels, unless a test gives a result with `mockResolvedValueOnce`. */
export const imagePickerDouble = {
  launchImageLibraryAsync: jest.fn(cancelled),
  launchCameraAsync: jest.fn(cancelled),
  requestCameraPermissionsAsync: jest.fn(async () => ({granted: true})),
}

export const mediaLibraryDouble = {
  requestPermissionsAsync: jest.fn(async () => ({granted: true})),
  saveToLibraryAsync: jest.fn(async () => {}),
}

/** Every picture gets the largest size that the app allows, and has 1,000 bytes. */
export const imageManipulatorDouble = {
  SaveFormat: {JPEG: 'jpeg', PNG: 'png'},
  ImageManipulator: {
    manipulate: jest.fn((_uri: string, {maxWidth = 1, maxHeight = 1}) => ({
      release() {},
      renderAsync: async () => ({
        release() {},
        saveAsync: async ({format}: {format: string}) => ({
          uri: `file:///cache/scaled.${format}`,
          width: maxWidth,
          height: maxHeight,
          base64: Buffer.alloc(1000).toString('base64'),
        }),
      }),
    })),
  },
}

type Listener = (payload: object) => void

function createPlayer() {
  const listeners = new Set<{event: string; listener: Listener}>()
  return {
    status: 'loading',
    playing: false,
    currentTime: 0,
    duration: 0,
    addListener(event: string, listener: Listener) {
      const entry = {event, listener}
      listeners.add(entry)
      return {remove: () => listeners.delete(entry)}
    },
    /** For tests: changes the player's state as Android would, and reports it. */
    report(event: string, change: object = {}) {
      Object.assign(this, change)
      listeners.forEach(entry => entry.event === event && entry.listener(change))
    },
    play() {
      this.report('playingChange', {playing: true})
    },
    pause() {
      this.report('playingChange', {playing: false})
    },
    seekBy(seconds: number) {
      this.currentTime += seconds
    },
  }
}

export type PlayerDouble = ReturnType<typeof createPlayer>

/** A test finds the player in the `player` property of the view "videoTI". */
export const videoDouble = {
  useVideoPlayer(_source: string, setUp?: (player: PlayerDouble) => void) {
    const [player] = useState(() => {
      const created = createPlayer()
      setUp?.(created)
      return created
    })
    return player
  },
  VideoView: (props: object) => createElement(View, props),
}
