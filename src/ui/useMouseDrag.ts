import type {ComponentRef, RefObject} from 'react'
import type {ScrollView} from 'react-native'

export type ScrollViewHandle = ComponentRef<typeof ScrollView>

/**
 * Lets a mouse drag a sideways scroll view as a finger does; with `pageWidth` it comes to rest on
 * a page. A phone needs nothing for that.
 */
export function useMouseDrag(
  _scrollView: RefObject<ScrollViewHandle | null>,
  _pageWidth?: number,
) {}
