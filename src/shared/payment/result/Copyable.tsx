/*
 * Copies a text when its row is pressed, whether on the value or on the icon. The copied `value`
 * and the drawn `children` are separate, so an amount can be shown with a currency sign and
 * separators but copied without them.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {copy} from '@/core/copy'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  value: string
  /** Shown in a snackbar after copying. */
  message: string
  /** Drawn after the copy icon. */
  caption?: ReactNode
  /** How the value is drawn. */
  children: ReactNode
}

export function Copyable({value, message, caption, children}: Props) {
  return (
    <Pressable onPress={() => void copy(value, message)} style={styles.row}>
      <View style={styles.value}>{children}</View>
      <View row alignItems="center">
        <Icon name="iconCopy" size={spacings.space18} />
        {caption}
      </View>
    </Pressable>
  )
}

/**
 * The value may shrink within the full width, so a long one doesn't push the copy icon out of the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacings.space10,
    maxWidth: '100%',
    minHeight: spacings.space44,
  },
  value: {flexShrink: 1},
})
