import type {ReactNode} from 'react'
import {ActivityIndicator, type StyleProp, type TextStyle, type ViewStyle} from 'react-native'

import {Text} from '../Text'
import {colors} from '../theme/colors'
import type {TextType} from '../theme/fonts'
import {View} from '../View'
import {buttonLook, type ButtonPreset} from './buttonPresets'
import {PressArea, type PressAreaProps} from './PressArea'

export type ButtonProps = PressAreaProps & {
  preset?: ButtonPreset
  text?: string
  /** Sets the font if the `preset` has none. The colour is always that of the preset. */
  textType?: TextType
  textStyle?: StyleProp<TextStyle>
  textCointainerStyles?: StyleProp<ViewStyle>
  leftIcon?: ReactNode
  rightIcon?: ReactNode
  /** Draws a spinner. The button still takes presses, so the handler must ignore a second one. */
  loading?: boolean
}

export function Button({
  preset = 'button50active',
  text,
  textType,
  textStyle,
  textCointainerStyles,
  leftIcon,
  rightIcon,
  loading,
  style,
  children,
  ...props
}: ButtonProps) {
  const look = buttonLook(preset, Boolean(props.disabled))

  return (
    <PressArea aria-label={text} aria-busy={loading} {...props} style={[look.view, style]}>
      {children || (
        <View row alignItems="center" style={textCointainerStyles}>
          {loading ? (
            <ActivityIndicator size="small" color={colors.white} />
          ) : (
            <>
              {leftIcon}
              <Text center type={textType} style={[look.label, textStyle]}>
                {text}
              </Text>
              {rightIcon}
            </>
          )}
        </View>
      )}
    </PressArea>
  )
}
