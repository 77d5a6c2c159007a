import {StyleSheet} from 'react-native'

import {noFocusRing} from '../browserManners'
import {Pressable, type PressableProps} from '../buttons/Pressable'

/**
 * The area around a sheet or dialog that closes it. It is no stop for the keyboard or a screen
 * reader, which have Escape and the back key, and it does not flicker under the finger.
 */
export function Backdrop({style, ...props}: PressableProps) {
  return (
    <Pressable
      role="none"
      accessible={false}
      tabIndex={-1}
      {...props}
      style={[styles.backdrop, style]}
    />
  )
}

const styles = StyleSheet.create({
  backdrop: {flex: 1, opacity: 1, cursor: 'auto', ...noFocusRing},
})
