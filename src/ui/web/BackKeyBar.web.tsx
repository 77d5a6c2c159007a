/*
 * Draws a row with an arrow and a label that together form one press area calling `onPress`.
 * Bundlers pick this file for browsers by its `.web` suffix, so its export must keep the name and
 * props of the one that draws nothing.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '../buttons/PressArea'
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import type {BackKeyBarProps} from './BackKeyBar'

export function BackKeyBar({onPress}: BackKeyBarProps) {
  return (
    <View row backgroundColor={colors.backgroundProduct}>
      <PressArea onPress={() => onPress()} style={styles.button}>
        <Icon name="iconArrowWhite" size={spacings.space16} color={colors.white} />
        <Text type="fs14fw600White">Kembali</Text>
      </PressArea>
    </View>
  )
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    height: spacings.space40,
    paddingHorizontal: spacings.space16,
  },
})
