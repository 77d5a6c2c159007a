/*
 * Draws a framed row with a value and an icon, and leaves what a press opens to its owner. The
 * owner also holds the open state; this component turns it into the border colour and the expanded
 * state for screen readers. Content passed as children sits inside the frame but outside the press
 * area, so pressing a list there doesn't press the field itself.
 */
import type {ReactNode} from 'react'
import {Keyboard, StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {FloatingLabel} from '@/ui/input/FloatingLabel'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  /**
   * Undefined leaves out the heading with its mandatory mark; the field can still be found by its
   * name.
   */
  label?: string
  /** What a screen reader calls the field. */
  name: string
  placeholder: string
  /**
   * Undefined and an empty string both count as no value: the placeholder appears in a paler style
   * and the name is read alone. With "Jepang" the field "Negara" is read as "Negara: Jepang".
   */
  value: string | undefined
  icon: ReactNode
  isOpen: boolean
  testID?: string
  onPress: () => void
  /** Drawn inside the frame, under the value. */
  children?: ReactNode
}

/** Looks like a mandatory text field, but a press opens a list or a calendar. */
export function ChoiceField({
  label,
  name,
  placeholder,
  value,
  icon,
  isOpen,
  testID,
  onPress,
  children,
}: Props) {
  // The keyboard is put away first, so that it doesn't cover what the owner opens.
  function press() {
    Keyboard.dismiss()
    onPress()
  }

  return (
    <View>
      {label !== undefined && <FloatingLabel text={label} isMandatory />}
      <View style={[styles.frame, isOpen && styles.open]}>
        <PressArea
          testID={testID}
          aria-label={value ? `${name}: ${value}` : name}
          aria-expanded={isOpen}
          onPress={press}
          style={styles.row}
        >
          <Text
            numberOfLines={1}
            type={value ? 'fs16fw500White' : 'fs16fw400Black50'}
            style={styles.value}
          >
            {value || placeholder}
          </Text>
          {icon}
        </PressArea>
        {children}
      </View>
    </View>
  )
}

/**
 * The border is equally wide in both states and changes only its colour, so opening the field
 * doesn't shift the content.
 */
const styles = StyleSheet.create({
  frame: {borderWidth: spacings.space3, borderRadius: radius.round7, borderColor: colors.textField},
  open: {borderColor: colors.borderActive},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    minHeight: spacings.space44,
    paddingHorizontal: spacings.space16,
  },
  value: {flex: 1},
})
