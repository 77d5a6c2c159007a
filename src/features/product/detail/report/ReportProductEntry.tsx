/*
 * Draws a strip under the product that asks about problems and links to the report page. The press
 * hands the navigation to `asMember` as a callback instead of navigating directly, the same way
 * the buy button passes on its purchase.
 */
import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {useAsMember} from '../useAsMember'

export function ReportProductEntry() {
  const asMember = useAsMember()

  return (
    <View style={styles.strip}>
      <Text wrap center type="fs14fw500DarkGrey">
        Anda menemukan masalah dengan produk ini?
      </Text>
      <Pressable
        aria-label="Laporkan produk"
        onPress={() => asMember(() => pushRoute('ReportReasonProduct'))}
        style={styles.link}
      >
        <Icon name="iconWarn" size={spacings.space15} />
        <Text underline type="fs14fw700White">
          Laporkan
        </Text>
      </Pressable>
    </View>
  )
}

/**
 * The strip has no vertical padding of its own. Its height comes from the link's `minHeight`,
 * which also gives the small text a taller area to press.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    paddingHorizontal: spacings.space16,
    borderTopWidth: spacings.space3,
    borderColor: colors.backgroundImage,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space4,
    minHeight: spacings.space52,
  },
})
