import type {RefObject} from 'react'

/** The `ref` of a scroll view or of a list. */
export type ScrollableRef = RefObject<{getScrollableNode: () => unknown} | null>

/**
 * Lets a mouse drag a sideways scroll view, as a finger does. With `pageWidth`, the view stops at a
 * whole page. Call this in the component that draws the view: it looks for the view only once, when
 * that component has mounted. On a phone, this does nothing.
 */
export function useMouseDrag(_scrollView: ScrollableRef, _pageWidth?: number) {}
