/*
 * Draws a message field whose text belongs to the owner, with a send icon beside it. Typing goes
 * out through `onChangeText` and comes back as `value`. The icon and the field's own handling in
 * `useGrowingField` share one `send`, so the same conditions hold for both.
 */
import type {ReactNode} from 'react'
import {
  ActivityIndicator,
  StyleSheet,
  TextInput,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import {keepFocus, noFocusRing} from '@/ui/browserManners'
import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {useGrowingField} from './useGrowingField'

type Props = {
  /**
   * Nothing here empties the field after a send: the owner has to do that by changing this value.
   */
  value: string
  onChangeText: (text: string) => void
  onSend: () => void
  placeholder: string
  /**
   * Replaces the default check, under which a text of spaces alone cannot be sent. Passing true
   * allows a send with an empty field.
   */
  canSend?: boolean
  /** Shows a spinner and locks the text. */
  isSending?: boolean
  style?: StyleProp<ViewStyle>
  /** Further controls, after the send icon. */
  children?: ReactNode
}

/** A text field with a send icon. As the last child of a `Screen`, it stays above the keyboard. */
export function Composer({
  value,
  onChangeText,
  onSend,
  placeholder,
  canSend = value.trim() !== '',
  isSending = false,
  style,
  children,
}: Props) {
  // While "Halo" is being sent, this is false but `canSend` stays true, so the control is disabled
  // without being dimmed and its spinner keeps full strength.
  const isLive = canSend && !isSending
  // Checks again because `disabled` guards only the icon, while the hook can call this from the
  // field.
  const send = () => isLive && onSend()
  // The result is spread onto the field before the other props, so a prop of the same name set
  // further down wins.
  const growing = useGrowingField(value, send)

  return (
    <View row style={[styles.row, style]}>
      <TextInput
        multiline
        {...growing}
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.darkGrey}
        selectionColor={colors.primary}
        value={value}
        onChangeText={onChangeText}
        readOnly={isSending}
        enterKeyHint="send"
        style={styles.field}
      />
      <PressArea
        {...keepFocus}
        aria-label="Kirim"
        disabled={!isLive}
        onPress={send}
        style={[styles.send, !canSend && styles.idle]}
      >
        {isSending ? (
          <ActivityIndicator color={colors.primary} />
        ) : (
          <Icon name="iconSend" size={spacings.space30} />
        )}
      </PressArea>
      {children}
    </View>
  )
}

/**
 * The row aligns to its end, so the icon stays level with the bottom of a field that grows.
 * `minWidth: 0` lets the field shrink in a browser, where a flex item otherwise keeps its
 * content's minimum width.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-end',
    gap: spacings.space4,
    paddingLeft: spacings.space16,
    paddingRight: spacings.space8,
    paddingVertical: spacings.space8,
  },
  field: {
    ...fontType.fs16fw400White,
    ...noFocusRing,
    flex: 1,
    minWidth: 0,
    minHeight: spacings.space44,
    maxHeight: spacings.space120,
    paddingHorizontal: spacings.space16,
    paddingVertical: spacings.space12,
    borderRadius: radius.round20,
    backgroundColor: colors.backgroundImage,
  },
  send: {
    width: spacings.space44,
    height: spacings.space44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  idle: {opacity: 0.4},
})
