import type {RefObject} from 'react'

/** The `ref` of a scroll view or of a list. */
export type ScrollableRef = RefObject<{getScrollableNode: () => unknown} | null>

/**
 * Lets a mouse drag a sideways scroll view, as a finger does. With `pageWidth`, it stops at a whole
 * page. The view must be drawn together with the component that calls this. On a phone, this does
 * nothing.
 */
export function useMouseDrag(_scrollView: ScrollableRef, _pageWidth?: number) {}
