import {createContext, use, useRef, type ComponentRef} from 'react'
import {ScrollView, View, type ScrollViewProps, type ViewProps} from 'react-native'

import {spacings} from '../theme/metrics'

type Box = ComponentRef<typeof View>

/** When a panel scrolls into view, this much room is left above it for the field it belongs to. */
const FIELD_ROOM = spacings.space80

const RevealContext = createContext<((panel: Box) => void) | undefined>(undefined)

/** A form's scroll view. It scrolls a `Revealed` panel into view when that panel opens or grows. */
export function RevealingScroll(props: Omit<ScrollViewProps, 'onLayout' | 'onScroll'>) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null)
  const sight = useRef({top: 0, height: 0})

  function reveal(panel: Box) {
    const content = scroll.current?.getInnerViewRef()
    if (!content) return
    panel.measureLayout(content, (_left, top, _width, height) => {
      const y = Math.min(top + height + spacings.space12 - sight.current.height, top - FIELD_ROOM)
      if (y > sight.current.top) scroll.current?.scrollTo({y})
    })
  }

  return (
    <RevealContext value={reveal}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        {...props}
        ref={scroll}
        onLayout={event => (sight.current.height = event.nativeEvent.layout.height)}
        onScroll={event => (sight.current.top = event.nativeEvent.contentOffset.y)}
      />
    </RevealContext>
  )
}

/**
 * A panel that opens under a field. The `RevealingScroll` around it scrolls until the panel is
 * visible.
 */
export function Revealed(props: Omit<ViewProps, 'onLayout'>) {
  const panel = useRef<Box>(null)
  const reveal = use(RevealContext)

  return <View {...props} ref={panel} onLayout={() => panel.current && reveal?.(panel.current)} />
}
