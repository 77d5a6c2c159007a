import {useDeferredValue, useRef, useState, type ComponentRef, type RefObject} from 'react'
import {ScrollView, StyleSheet, type ScrollViewProps} from 'react-native'

import {useMouseDrag} from './useMouseDrag'
import {display} from '../theme/metrics'

type Row = ComponentRef<typeof ScrollView>
type Props = ScrollViewProps & {ref?: RefObject<Row | null>}

/** A short row that scrolls sideways. For a dozen items, a `ListView` would only be slower. */
export function SidewaysRow({ref, ...props}: Props) {
  const ownRef = useRef<Row>(null)
  const scrollView = ref ?? ownRef
  useMouseDrag(scrollView)

  return (
    <ScrollView
      horizontal
      ref={scrollView}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      {...props}
    />
  )
}

/** At first only the items that fit on the screen, to draw these sooner. A moment later, all. */
export function useVisibleFirst<Item>(items: Item[], itemWidth: number, leadWidth = 0) {
  return items.slice(0, useDeferredValue(Infinity, fittingCount(itemWidth, leadWidth)))
}

/**
 * For items that take long to draw: at first, `drawn` holds only the visible ones. Call `drawAll`
 * as soon as the row is scrolled.
 */
export function useDrawnOnDemand<Item>(items: Item[], itemWidth: number, leadWidth = 0) {
  const [isAllDrawn, setIsAllDrawn] = useState(false)
  const visibleFirst = useVisibleFirst(items, itemWidth, leadWidth)
  // One item more than fits, so that the row can be scrolled.
  const drawn = isAllDrawn ? items : visibleFirst.slice(0, fittingCount(itemWidth, leadWidth) + 1)
  return {drawn, drawAll: () => setIsAllDrawn(true)}
}

const fittingCount = (itemWidth: number, leadWidth: number) =>
  Math.ceil((display.screenWidth - leadWidth) / itemWidth)

const styles = StyleSheet.create({row: {flexGrow: 0}})
