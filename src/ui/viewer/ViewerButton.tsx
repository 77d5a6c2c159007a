/*
 * Draws a button with only an icon, so `label` is what gives it a name for screen readers.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'

import {PressArea} from '../buttons/PressArea'
import {Icon} from '../picture/Icon'
import {colors} from '../theme/colors'
import type {ImageKey} from '../theme/images'
import {radius, spacings} from '../theme/metrics'

type Props = {label: string; icon: ImageKey; onPress: () => void; style?: StyleProp<ViewStyle>}

/** A round button whose dark background makes it visible on any picture. */
export function ViewerButton({label, icon, onPress, style}: Props) {
  // The wrapper keeps the press event from `onPress`. `style` comes last, so a caller can position
  // the button or override its look.
  return (
    <PressArea aria-label={label} onPress={() => onPress()} style={[styles.button, style]}>
      <Icon name={icon} size={spacings.space16} />
    </PressArea>
  )
}

/**
 * The radius of 30 exceeds half of the 44-point side, which makes the square a circle.
 */
const styles = StyleSheet.create({
  button: {
    width: spacings.space44,
    height: spacings.space44,
    borderRadius: radius.round30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backgroundColorBottomLikeSection,
  },
})
