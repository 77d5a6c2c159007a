import type {RefObject} from 'react'

export type ScrollableRef = RefObject<{getScrollableNode: () => unknown} | null>

/**
 * Does nothing on a phone. In a browser, the mouse can drag the scroll view, which must exist from
 * the first render on.
 */
export function useMouseDrag(_scrollView: ScrollableRef, _pageWidth?: number) {}
