/*
 * Holds the card, line and text field styles that the rows of the classic form share.
 */
import {StyleSheet} from 'react-native'

import {noFocusRing} from '@/ui/browserManners'
import {colors} from '@/ui/theme/colors'
import {fontType} from '@/ui/theme/fonts'
import {radius, spacings} from '@/ui/theme/metrics'

/**
 * In `input`, the padding follows the spreads so that it wins over a value from them. `line` has a
 * minimum height, not a fixed one, so wrapped text can make it taller.
 */
export const rowStyles = StyleSheet.create({
  card: {
    paddingHorizontal: spacings.space12,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacings.space8,
    minHeight: spacings.space48,
  },
  input: {...fontType.fs16fw500White, ...noFocusRing, paddingHorizontal: 0},
})
