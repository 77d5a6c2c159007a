import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {copy} from '@/core/copy'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import type {TextType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'

type Props = {
  value: string
  /** Shown in a snackbar after copying. */
  message?: string
  type?: TextType
  children: ReactNode
}

/** A text with a copy icon. Pressing either copies `value`. */
export function CopyControl({value, message, type = 'fs14fw700White', children}: Props) {
  return (
    <Pressable onPress={() => void copy(value, message)} style={styles.row}>
      <Text right type={type} style={styles.words}>
        {children}
      </Text>
      <Icon name="iconCopy" size={spacings.space16} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space6,
    maxWidth: '100%',
    paddingVertical: spacings.space7,
    marginVertical: -spacings.space7,
  },
  // Without this, a long number runs out of the card in a browser.
  words: {flexShrink: 1, minWidth: 0},
})
