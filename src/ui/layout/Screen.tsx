import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

import {colors} from '../theme/colors'
import {View} from '../View'
import {KeyboardRoom} from './KeyboardRoom'
import {useInsets} from './useInsets'

type Edge = 'top' | 'bottom'

type Props = {
  /** The edges without a header or tab bar, where the content has to avoid the system's bars. */
  edges?: readonly Edge[]
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}

const BOTH_EDGES = ['top', 'bottom'] as const

/** The outermost view of a screen: background colour, safe areas, and room for the keyboard. */
export function Screen({
  edges = BOTH_EDGES,
  backgroundColor = colors.background,
  style,
  testID,
  children,
}: Props) {
  const insets = useInsets()
  const safeArea = {
    paddingTop: edges.includes('top') ? insets.top : 0,
    paddingBottom: edges.includes('bottom') ? insets.bottom : 0,
  }

  return (
    <View flex backgroundColor={backgroundColor} testID={testID} style={safeArea}>
      <KeyboardRoom>
        <View flex style={style}>
          {children}
        </View>
      </KeyboardRoom>
    </View>
  )
}
