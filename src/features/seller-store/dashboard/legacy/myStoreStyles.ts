/*
 * Sizes the square icon that `StoreMenuCountItem` uses and a thin, centred vertical divider, with
 * distances and colour taken from the theme.
 */
import {StyleSheet} from 'react-native'

import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

export const myStoreStyles = StyleSheet.create({
  icon: {width: spacings.space25, height: spacings.space25},
  divider: {
    alignSelf: 'center',
    width: spacings.space1,
    height: spacings.space48,
    marginHorizontal: spacings.space12,
    backgroundColor: colors.textField,
  },
})
