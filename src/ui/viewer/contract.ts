import {PixelRatio} from 'react-native'

export type Size = {width: number; height: number}

const USUAL_ZOOM = 5

/**
 * Fits a whole picture, measured in pixels, into a frame, measured in points. A long screenshot can
 * be zoomed until each of its pixels fills one pixel of the screen, so that its text can be read.
 */
export function fitInto(frame: Size, picture: Size) {
  const fit = Math.min(frame.width / picture.width, frame.height / picture.height)
  return {
    drawn: {width: picture.width * fit, height: picture.height * fit},
    maxZoom: Math.max(USUAL_ZOOM, 1 / fit / PixelRatio.get()),
  }
}

/** `ZoomPager` shows one picture at a time, to zoom into and to swipe to the next. */
export type ZoomPagerProps = {
  images: string[]
  /**
   * The picture in view, as `onIndexChange` reports it. On a phone, a new value doesn't turn the
   * page: only swipes do.
   */
  index: number
  onIndexChange: (index: number) => void
}
