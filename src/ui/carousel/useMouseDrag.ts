import type {RefObject} from 'react'

/** The `ref` of a scroll view or of a list. */
export type ScrollableRef = RefObject<{getScrollableNode: () => unknown} | null>

/**
 * Lets a mouse drag a sideways scroll view as a finger does; with `pageWidth` it comes to rest on
 * a page. The view must be drawn from the start. A phone needs nothing for that.
 */
export function useMouseDrag(_scrollView: ScrollableRef, _pageWidth?: number) {}
