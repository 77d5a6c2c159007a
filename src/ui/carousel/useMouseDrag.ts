import type {RefObject} from 'react'

/** The `ref` of a scroll view or of a list. */
export type ScrollableRef = RefObject<{getScrollableNode: () => unknown} | null>

/**
 * In a browser, lets the mouse drag a horizontal scroll view. With `pageWidth`, the view stops only
 * at whole pages. It must be drawn from the first render.
 */
export function useMouseDrag(_scrollView: ScrollableRef, _pageWidth?: number) {}
