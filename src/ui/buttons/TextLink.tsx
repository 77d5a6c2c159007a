/*
 * Makes a text pressable through `Pressable`, so a quick second tap is dropped.
 */
import {StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import type {TextType} from '@/ui/theme/fonts'
import {spacings} from '@/ui/theme/metrics'

import {Pressable, type PressableProps} from './Pressable'

type Props = Pick<PressableProps, 'onPress' | 'style'> & {
  text: string
  type?: TextType
  underline?: boolean
}

export function TextLink({text, type = 'fs16fw600White', underline, onPress, style}: Props) {
  // `hitSlop` and the vertical padding enlarge the press area, since a line of text alone is a
  // small target.
  return (
    <Pressable hitSlop={spacings.space8} onPress={onPress} style={[styles.link, style]}>
      <Text type={type} underline={underline}>
        {text}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({link: {paddingVertical: spacings.space4}})
