/*
 * Shows a coloured badge for a stock of three or less, with its own text for zero. A larger stock
 * gets no badge.
 */
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const LOW_STOCK = 3

/** Warns of a stock that has run out, or soon will. */
export function StockStatusBadge({stock}: {stock: string | number}) {
  // Text without leading digits gives NaN and no badge, so an unknown stock is not shown as sold
  // out.
  const count = parseInt(String(stock), 10)
  if (Number.isNaN(count) || count > LOW_STOCK) return null

  return (
    <View
      borderRadius={radius.round4}
      paddingHorizontal={spacings.space6}
      paddingVertical={spacings.space2}
      backgroundColor={count === 0 ? colors.statusCanceled : colors.orangeLimitProduct}
    >
      <Text type="fs12fw600White">{count === 0 ? 'Perlu Restock' : 'Produk Akan Habis'}</Text>
    </View>
  )
}
