import {useDeferredValue, useRef, type ComponentRef, type RefObject} from 'react'
import {ScrollView, StyleSheet, type ScrollViewProps} from 'react-native'

import {useMouseDrag} from '@/ui/carousel/useMouseDrag'
import {display} from '@/ui/theme/metrics'

type Row = ComponentRef<typeof ScrollView>
type Props = ScrollViewProps & {ref?: RefObject<Row | null>}

/** A short row that scrolls sideways. For a dozen items a list would cost more than it saves. */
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

/** At first only the items that fit on the screen; the others follow when there is time. */
export function useVisibleFirst<Item>(items: Item[], itemWidth: number, leadWidth = 0) {
  const fitting = Math.ceil((display.screenWidth - leadWidth) / itemWidth)
  return items.slice(0, useDeferredValue(Infinity, fitting))
}

const styles = StyleSheet.create({row: {flexGrow: 0}})
