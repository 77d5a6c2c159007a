import {useEffect, useRef, useState, type ComponentRef} from 'react'
import type {NativeScrollEvent, NativeSyntheticEvent, ScrollView} from 'react-native'

import {useMouseDrag} from './useMouseDrag'

/** A scroll counts as ended this long after its last event, since not every browser reports its end. */
const REST_MS = 80

type Options = {
  count: number
  width: number
  /** A copy of the last slide lies before the first, and a copy of the first after the last. */
  hasCopies: boolean
  initialIndex?: number
  onIndexChange?: (index: number) => void
  /** Called at every step of a scroll. */
  onMove?: (offset: number) => void
}

/** Tells which slide of a carousel is in view, and scrolls to the others. */
export function usePaging(options: Options) {
  const {count, width, hasCopies, initialIndex = 0, onIndexChange, onMove} = options
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null)
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [lastIndex, setLastIndex] = useState(initialIndex)
  // A ref, since state would redraw every dot whenever the carousel turns.
  const reportedIndex = useRef(initialIndex)
  const [isHeld, setHeld] = useState(false)
  const index = lastIndex < count ? lastIndex : 0
  const firstPage = hasCopies ? 1 : 0

  useMouseDrag(scrollView, width)
  useEffect(() => () => clearTimeout(restTimer.current), [])

  const scrollToSlide = (slide: number, animated: boolean) =>
    scrollView.current?.scrollTo({x: (slide + firstPage) * width, animated})

  function show(slide: number) {
    const next = (slide + count) % count
    setLastIndex(next)
    if (next !== reportedIndex.current) onIndexChange?.(next)
    reportedIndex.current = next
    return next
  }

  function snapTo(wanted: number) {
    if (count === 0) return
    const slide = Math.min(Math.max(wanted, -firstPage), count - 1 + firstPage)
    clearTimeout(restTimer.current)
    show(slide)
    scrollToSlide(slide, true)
  }

  function rest(offset: number) {
    const page = Math.round(offset / width)
    const isBetweenPages = Math.abs(offset - page * width) > 2
    if (isBetweenPages || count === 0) return

    const slide = page - firstPage
    const shown = show(slide)
    if (shown !== slide) scrollToSlide(shown, false)
  }

  function onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const offset = nativeEvent.contentOffset.x
    onMove?.(offset)
    clearTimeout(restTimer.current)
    restTimer.current = setTimeout(() => rest(offset), REST_MS)
  }

  const scrollProps = {
    ref: scrollView,
    onScroll,
    scrollEventThrottle: 16,
    onContentSizeChange: () => scrollToSlide(index, false),
    onScrollBeginDrag: () => setHeld(true),
    onScrollEndDrag: () => setHeld(false),
  }

  return {index, isHeld, snapTo, scrollProps}
}
