/*
 * Draws a row with a title, which takes the free width, and a box for the close button beside it.
 */
import type {ComponentType} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '../buttons/Pressable'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import type {TextType} from '../theme/fonts'
import {spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {
  text?: string
  type?: TextType
  /**
   * Drawn only if `text` is undefined or empty: with both given, `text` wins.
   */
  Custom?: ComponentType
  /** Without it, there is no close button. */
  onClose?: () => void
}

export function SheetTitle({text, type = 'fs16fw700DarkGrey', Custom, onClose}: Props) {
  // Without `onClose`, the button's box stays but is empty, disabled and hidden from screen
  // readers, so the title keeps the same width either way.
  return (
    <View row alignItems="center" style={styles.row}>
      <View flex paddingVertical={spacings.space8}>
        {text ? (
          <Text role="heading" type={type}>
            {text}
          </Text>
        ) : (
          Custom && <Custom />
        )}
      </View>
      <Pressable
        testID="ModalViewCloseTI"
        aria-label="Tutup"
        aria-hidden={!onClose}
        disabled={!onClose}
        onPress={onClose}
        style={styles.close}
      >
        {onClose && <Icon name="iconCrossGrey" size={spacings.space14} />}
      </Pressable>
    </View>
  )
}

/**
 * `flex-start` keeps the cross at the top of the row when a long title makes the row taller.
 */
const styles = StyleSheet.create({
  row: {paddingLeft: spacings.space16, paddingVertical: spacings.space4},
  close: {
    width: spacings.space60,
    height: spacings.space40,
    alignSelf: 'flex-start',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: spacings.space16,
  },
})
