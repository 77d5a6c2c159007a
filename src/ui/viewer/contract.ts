export type Size = {width: number; height: number}

const USUAL_ZOOM = 5

/** The whole picture in its frame, and how far it can be zoomed into: a long screenshot is to be read. */
export function fitInto(frame: Size, picture: Size) {
  const fit = Math.min(frame.width / picture.width, frame.height / picture.height)
  return {
    drawn: {width: picture.width * fit, height: picture.height * fit},
    maxZoom: Math.max(USUAL_ZOOM, 1 / fit),
  }
}

/** Fills its parent with one picture at a time, which can be swiped away and zoomed into. */
export type ZoomPagerProps = {
  images: string[]
  /** The pager starts here, and moves on by itself. */
  index: number
  onIndexChange: (index: number) => void
}
