import {PixelRatio} from 'react-native'

export type Size = {width: number; height: number}

const USUAL_ZOOM = 5

/** Fits a picture, measured in pixels, into a frame, measured in points. */
export function fitInto(frame: Size, picture: Size) {
  const fit = Math.min(frame.width / picture.width, frame.height / picture.height)
  return {
    drawn: {width: picture.width * fit, height: picture.height * fit},
    // A long screenshot can be zoomed until its text is readable.
    maxZoom: Math.max(USUAL_ZOOM, 1 / fit / PixelRatio.get()),
  }
}

/** `ZoomPager` shows one picture at a time, to zoom into and to swipe to the next. */
export type ZoomPagerProps = {
  images: string[]
  /** The picture in view. On a phone, only a swipe turns the page, not a new value. */
  index: number
  onIndexChange: (index: number) => void
}
