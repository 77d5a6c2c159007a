/*
 * Shows a warning text beside a close button. It keeps no state, so the banner stays until the
 * caller reacts to `onClose` and stops rendering it.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** Says that the duplicate check has dropped codes, or that it failed. */
export function VoucherDuplicateWarning({text, onClose}: {text: string; onClose: () => void}) {
  return (
    <View row style={styles.banner}>
      <Text role="alert" type="fs16fw500TextWarning" style={styles.words}>
        {text}
      </Text>
      <PressArea aria-label="Tutup peringatan" hitSlop={spacings.space16} onPress={onClose}>
        <Icon name="iconRedCross" size={spacings.space16} />
      </PressArea>
    </View>
  )
}

/**
 * `flex: 1` on the words makes a long warning wrap in the width that the icon leaves, instead of
 * pushing the icon out of the banner.
 */
const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    gap: spacings.space12,
    padding: spacings.space12,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundWarning,
  },
  words: {flex: 1},
})
