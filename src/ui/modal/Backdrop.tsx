import {StyleSheet} from 'react-native'

import {noFocusRing} from '../browserManners'
import {Pressable, type PressableProps} from '../buttons/Pressable'

/** The area around a sheet or dialog, which closes it when pressed. */
export function Backdrop({style, ...props}: PressableProps) {
  return (
    <Pressable
      // The Tab key and screen readers skip this area: Escape and Back close the sheet too.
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
