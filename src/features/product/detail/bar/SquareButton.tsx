/*
 * Draws a square icon button for the product page. While `isBusy` is set, a spinner replaces the
 * icon and the button is disabled, so a running action cannot be started again. The label goes to
 * assistive technology only, since no text is drawn.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'

type Props = {
  label: string
  icon: ImageKey
  isFilled?: boolean
  isBusy?: boolean
  onPress: () => void
}

export function SquareButton({label, icon, isFilled, isBusy, onPress}: Props) {
  // The arrow around `onPress` drops the press event, so the caller's handler gets no argument.
  return (
    <Pressable
      aria-label={label}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={() => onPress()}
      style={[styles.square, isFilled && styles.filled]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={colors.white} />
      ) : (
        <Icon name={icon} size={spacings.space22} />
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  square: {
    width: spacings.space42,
    height: spacings.space42,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: spacings.space1,
    borderRadius: radius.round12,
    borderColor: colors.primary,
  },
  filled: {backgroundColor: colors.primary},
})
