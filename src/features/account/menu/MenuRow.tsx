/*
 * Draws one pressable menu row with logo and title, plus a separator below unless it is the last.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import type {ImageSource} from '@/ui/picture/imageSource'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  title: string
  logo: ImageSource
  /** When false, the row is hidden. */
  toggle: boolean
  /** When true, no separator is drawn under the row. */
  isLastItem?: boolean
  onPress?: () => void
}

export function MenuRow({title, logo, toggle, isLastItem, onPress}: Props) {
  // Returns before the separator too, so a hidden row leaves no stray line behind.
  if (!toggle) return null

  // A row without a handler can still be pressed, but nothing happens. The wrapper also keeps the
  // press event from the handler.
  return (
    <>
      <Pressable onPress={() => onPress?.()} style={styles.row}>
        <Image source={logo} style={styles.logo} />
        <Text wrap type="fs14fw500White">
          {title}
        </Text>
      </Pressable>
      {!isLastItem && <View separatorlightGrey />}
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    paddingVertical: spacings.space15,
  },
  logo: {width: spacings.space20, height: spacings.space20},
})
