import {PixelRatio} from 'react-native'

export type Size = {width: number; height: number}

const USUAL_ZOOM = 5

/**
 * The whole picture, in pixels, in its frame, in points. A long screenshot is to be read, so it can be
 * zoomed into until each of its pixels has one of the screen's.
 */
export function fitInto(frame: Size, picture: Size) {
  const fit = Math.min(frame.width / picture.width, frame.height / picture.height)
  return {
    drawn: {width: picture.width * fit, height: picture.height * fit},
    maxZoom: Math.max(USUAL_ZOOM, 1 / fit / PixelRatio.get()),
  }
}

/** Fills its parent with one picture at a time, which can be swiped away and zoomed into. */
export type ZoomPagerProps = {
  images: string[]
  /** The pager starts here, and moves on by itself. */
  index: number
  onIndexChange: (index: number) => void
}
