import type {ComponentProps, ReactNode} from 'react'
import {Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {pressOnSpace, slopArea} from '../browserManners'

export type PressAreaProps = Omit<ComponentProps<typeof Pressable>, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>
  flex?: boolean
  children?: ReactNode
}

/** Fades while pressed and counts every tap: for steppers and toggles. Actions use `Pressable`. */
export function PressArea({style, flex, children, ...props}: PressAreaProps) {
  const role = props.role ?? (props.accessibilityRole ? undefined : 'button')

  return (
    <Pressable
      {...pressOnSpace(role ?? props.accessibilityRole)}
      {...props}
      role={role}
      style={({pressed}) => [pressed && styles.pressEffect, style, flex && styles.flex]}
    >
      {children}
      {typeof props.hitSlop === 'number' && slopArea(props.hitSlop)}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  pressEffect: {opacity: 0.5},
  flex: {flex: 1},
})
