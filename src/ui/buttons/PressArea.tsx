/*
 * The base of the other press areas: it adds the role, the keyboard props, the press effect and
 * the guard around `onPress`.
 */
import type {ComponentProps, ReactNode} from 'react'
import {Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {pressByKey, pressedState, slopArea} from '../browserManners'
import {usePressGuard} from './usePressGuard'

export type PressAreaProps = Omit<ComponentProps<typeof Pressable>, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>
  flex?: boolean
  /** Does not fade under the finger. */
  isQuiet?: boolean
  children?: ReactNode
}

/** A double tap runs `onPress` twice, as a stepper needs. */
export function PressArea({style, flex, isQuiet, onPress, children, ...props}: PressAreaProps) {
  // A caller's `accessibilityRole` must not be overruled by the default "button", so `role` then
  // stays undefined.
  const role = props.role ?? (props.accessibilityRole ? undefined : 'button')
  const counts = usePressGuard(props['aria-label'], role)

  // The order of the spreads matters: callers may replace the key handlers, but `pressedState` has
  // to overwrite their `aria-selected`.
  return (
    <Pressable
      {...pressByKey(role ?? props.accessibilityRole)}
      {...props}
      {...(role === 'button' && pressedState(props['aria-selected']))}
      role={role}
      onPress={onPress && (event => counts(event) && onPress(event))}
      style={({pressed}) => [pressed && !isQuiet && styles.pressEffect, style, flex && styles.flex]}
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
