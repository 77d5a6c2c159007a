import {useEffect, useRef, useState, type ComponentProps, type ComponentRef} from 'react'
import {
  TextInput as NativeInput,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import {afterPress, stopClicks} from '../browserManners'
import {useIsLocked} from '../form/LockedFields'
import type {ImageProps} from '../picture/Image'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {onEnter} from './enterKey'
import {FloatingLabel} from './FloatingLabel'
import {CountryCodePrefix, PasswordViewer, SideIcon, type InputIcon} from './inputSides'
import {inputStyles, type InputLook} from './inputStyles'
import {useCaretAtEnd} from './useCaretAtEnd'
import {useCleaning, type Clean} from './useCleaning'

export type TextInputHandle = ComponentRef<typeof NativeInput>

type PropsSetByField =
  'style' | 'onChange' | 'onKeyUp' | 'onFocus' | 'onBlur' | 'autoCapitalize' | 'autoCorrect'

export type TextInputProps = Omit<ComponentProps<typeof NativeInput>, PropsSetByField> &
  InputLook & {
    /**
     * Removes what doesn't belong into the field, such as blanks. `value` may add signs that it
     * removes, as in "1.000".
     */
    clean?: Clean
    /** Despite its name, this is called when the member leaves the field after typing. */
    onKeyUp?: (text: string) => void
    /** Called whenever the field loses the focus. */
    onLeave?: () => void
    label?: string
    isMandatory?: boolean
    iconLeft?: InputIcon
    iconRight?: InputIcon
    iconStyle?: ImageProps['style']
    /** The style of the row that holds the icons and the input. */
    style?: StyleProp<ViewStyle>
    inputStyle?: StyleProp<TextStyle>
    passwordViewerStyle?: StyleProp<ViewStyle>
  }

export function TextInput({
  clean,
  onChangeText,
  onKeyUp,
  onLeave,
  label,
  isMandatory,
  iconLeft,
  iconRight,
  iconStyle = styles.icon,
  style,
  inputStyle,
  passwordViewerStyle,
  disabled,
  countryCode,
  secureTextEntry,
  borderActive,
  transparent,
  transparentPasswordViewer,
  headerContainer,
  smallPadding,
  removeBorder,
  backgroundColor,
  placeholderTextColor = colors.black50,
  testID = 'customTextInput',
  ...props
}: TextInputProps) {
  const [isFocused, setFocused] = useState(false)
  const [isPasswordShown, setPasswordShown] = useState(false)
  const typedSinceLeaving = useRef<string>(null)
  // `leave` may call `onKeyUp` with a delay (`afterPress`). By then, the parent may have passed a
  // new function.
  const newestOnKeyUp = useRef(onKeyUp)
  useEffect(() => {
    newestOnKeyUp.current = onKeyUp
  })

  const look = inputStyles(
    {
      disabled,
      countryCode,
      secureTextEntry,
      borderActive,
      transparent,
      transparentPasswordViewer,
      headerContainer,
      smallPadding,
      removeBorder,
      backgroundColor,
    },
    isFocused,
  )
  // Presses go through a read-only field to the area around it, which may open a list of choices.
  const isReadOnly = useIsLocked() || disabled || props.readOnly || props.editable === false
  const hidesText = Boolean(secureTextEntry) && !isPasswordShown
  const hasOwnHeight = StyleSheet.flatten([style, inputStyle])?.height !== undefined
  const usualHeight = smallPadding || headerContainer ? styles.low : styles.high

  function changeText(text: string) {
    onChangeText?.(text)
    if (onKeyUp) typedSinceLeaving.current = text
  }

  const cleaning = useCleaning({clean, ...props, onChangeText: changeText})

  function leave() {
    const typed = typedSinceLeaving.current
    typedSinceLeaving.current = null
    if (typed !== null) afterPress(() => newestOnKeyUp.current?.(typed))
    setFocused(false)
    onLeave?.()
  }

  const row = (
    <View
      {...stopClicks}
      style={[
        look.row,
        !hasOwnHeight && usualHeight,
        style,
        look.fill,
        isReadOnly && styles.untouchable,
      ]}
    >
      <SideIcon icon={iconLeft} style={iconStyle} />
      {countryCode && <CountryCodePrefix style={look.prefix} />}
      <NativeInput
        aria-label={label || props.placeholder}
        {...props}
        ref={useCaretAtEnd(props.ref)}
        {...(isReadOnly && {editable: false, tabIndex: -1, 'aria-disabled': disabled})}
        testID={testID}
        autoCapitalize="none"
        autoCorrect={false}
        secureTextEntry={hidesText}
        placeholderTextColor={headerContainer ? colors.white : placeholderTextColor}
        onChangeText={changeText}
        {...cleaning}
        onSubmitEditing={onEnter(props.onSubmitEditing)}
        onFocus={() => setFocused(true)}
        onBlur={leave}
        style={[
          look.input,
          hasOwnHeight && !props.multiline && styles.unpadded,
          inputStyle,
          hidesText && Boolean(props.value) && styles.dots,
        ]}
      />
      <SideIcon icon={iconRight} style={iconStyle} />
      {secureTextEntry && (
        <PasswordViewer
          isShown={isPasswordShown}
          onPress={() => setPasswordShown(!isPasswordShown)}
          style={[look.eye, passwordViewerStyle]}
        />
      )}
    </View>
  )
  if (!label) return row

  // A form leaves a gap between its children, so the label and its field share one box.
  return (
    <View>
      <FloatingLabel text={label} isMandatory={isMandatory} disabled={disabled} />
      {row}
    </View>
  )
}

const styles = StyleSheet.create({
  high: {minHeight: spacings.space48},
  low: {minHeight: spacings.space36},
  // For a field whose height the parent sets: in a low one, the padding would cut the letters off.
  unpadded: {paddingVertical: 0},
  // In the app's own font, the dots that hide a password are barely visible.
  dots: {fontFamily: 'sans-serif'},
  untouchable: {pointerEvents: 'none'},
  icon: {
    width: spacings.space20,
    height: spacings.space20,
    alignSelf: 'center',
    marginHorizontal: spacings.space8,
  },
})
