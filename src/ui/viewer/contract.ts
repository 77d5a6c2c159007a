export const MAX_ZOOM = 5

/** Fills its parent with one picture at a time, which can be swiped away and zoomed into. */
export type ZoomPagerProps = {
  images: string[]
  /** The pager starts here, and moves on by itself. */
  index: number
  onIndexChange: (index: number) => void
}
