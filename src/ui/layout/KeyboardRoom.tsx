import {useRef, useState, type ComponentRef, type ReactNode} from 'react'
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native'

/** Fills its parent and gives way to the keyboard, which an edge-to-edge window does not do. */
export function KeyboardRoom({children}: {children: ReactNode}) {
  const box = useRef<ComponentRef<typeof View>>(null)
  const [distanceFromTop, setDistanceFromTop] = useState(0)

  // The avoiding view knows only its place in its parent, not the header above it.
  const measure = () => box.current?.measureInWindow((_x, y) => setDistanceFromTop(y))

  return (
    <View ref={box} onLayout={measure} style={styles.fill}>
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={distanceFromTop}
        style={styles.fill}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
