/*
 * Draws one option of a single-choice list as a radio row, with a tick while it is chosen. It
 * keeps no state: the caller passes `isChosen` and changes it after `onPress`.
 */
import {StyleSheet} from 'react-native'

import {Pressable, type PressableProps} from '../buttons/Pressable'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import type {TextType} from '../theme/fonts'
import {spacings} from '../theme/metrics'

type Props = Pick<PressableProps, 'testID' | 'style'> & {
  text?: string
  type: TextType
  isChosen: boolean
  onPress: () => void
}

/**
 * `role` and `aria-checked` come after the spread, so a caller cannot replace them.
 */
export function ChoiceRow({text, type, isChosen, style, ...props}: Props) {
  return (
    <Pressable {...props} role="radio" aria-checked={isChosen} style={[styles.row, style]}>
      <Text wrap type={type}>
        {text}
      </Text>
      {isChosen && <Icon name="iconCheckboxChecked" size={spacings.space20} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    minHeight: spacings.space40,
    paddingVertical: spacings.space8,
  },
})
