import type {RefObject} from 'react'

export type ScrollableRef = RefObject<{getScrollableNode: () => unknown} | null>

/**
 * In a browser, lets the mouse drag a horizontal scroll view, and with `pageWidth` stops it at
 * whole pages. Draw the scroll view from the first render: the hook looks for it only once.
 */
export function useMouseDrag(_scrollView: ScrollableRef, _pageWidth?: number) {}
