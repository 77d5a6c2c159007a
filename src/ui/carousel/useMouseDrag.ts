import type {RefObject} from 'react'

export type ScrollableRef = RefObject<{getScrollableNode: () => unknown} | null>

/** In a browser, lets the mouse drag a scroll view, which must exist from the first render on. */
export function useMouseDrag(_scrollView: ScrollableRef, _pageWidth?: number) {}
