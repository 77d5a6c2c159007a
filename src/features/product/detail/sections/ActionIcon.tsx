/*
 * Draws an icon button with a fixed square area to press. While `isBusy` is set, it is disabled
 * and shows a spinner in place of the icon.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {Pressable, type PressableProps} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

type Props = Pick<PressableProps, 'aria-label' | 'onPress'> & {icon: ImageKey; isBusy?: boolean}

export function ActionIcon({icon, isBusy, ...props}: Props) {
  // The caller's props are spread first, so the busy state and the style set here win.
  return (
    <Pressable {...props} disabled={isBusy} aria-busy={isBusy} style={styles.target}>
      {isBusy ? (
        <ActivityIndicator size="small" color={colors.darkGrey} />
      ) : (
        <Icon name={icon} size={spacings.space22} />
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  target: {
    width: spacings.space40,
    height: spacings.space40,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
