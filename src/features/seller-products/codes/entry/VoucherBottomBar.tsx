/*
 * Lays out its children in a padded row for the foot of a screen.
 */
import type {ReactNode} from 'react'

import {useInsets} from '@/ui/layout/useInsets'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

export function VoucherBottomBar({children}: {children: ReactNode}) {
  // Added to the bottom padding, so that the system's own bar or gesture area doesn't cover the
  // buttons. With an inset of 0, top and bottom padding are equal.
  const insets = useInsets()

  return (
    <View
      size="normal"
      row
      gap={spacings.space12}
      paddingVertical={spacings.space23}
      paddingHorizontal={spacings.space16}
      backgroundColor={colors.backgroundProduct}
      style={{paddingBottom: spacings.space23 + insets.bottom}}
    >
      {children}
    </View>
  )
}
