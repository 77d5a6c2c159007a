/*
 * Shows a month's sales, income and success rate, next to the total income. The parent does the
 * loading and passes in the figures with a loading flag. `onceKnown` turns both into either a
 * finished text or undefined, and `StatisticTile` draws a shimmer when it gets no text.
 */
import {StyleSheet} from 'react-native'

import {figureText, toCurrency} from '@/core/format/money'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {storeDashboardTransactionDetail} from '../storeDashboardApi'

/**
 * `figures` can be missing when `isLoading` is false, so the two are handled separately.
 */
type Props = {figures?: storeDashboardTransactionDetail; isLoading: boolean}

export function MonthFigures({figures, isLoading}: Props) {
  // While loading, the result is undefined even if older figures are at hand, so a tile never
  // shows a number under a heading it does not belong to. Afterwards `figureText` gets the
  // figures, known or not, and `write` makes the text. The `|| 0` in the callers covers an empty
  // text from the server: "12" gives "12 Produk", and an empty one gives "0 Produk".
  const onceKnown = (write: (known: storeDashboardTransactionDetail) => string) =>
    isLoading ? undefined : figureText(figures, write)

  return (
    <>
      {/* `wrap` moves a tile with a long amount to the next line, so that no digit is cut off. */}
      <View row wrap style={styles.row}>
        <StatisticTile
          title="Total Penjualan"
          icon="iconMarketplace"
          body={onceKnown(known => `${known.product_sold_text || 0} Produk`)}
        />
        <StatisticTile
          title="Pendapatan Bulan ini"
          icon="iconEarnings"
          body={onceKnown(known => toCurrency(known.pendapatan_perbulan_text || 0))}
        />
        <StatisticTile
          title="Total Pendapatan"
          icon="iconRevenue"
          body={onceKnown(known => toCurrency(known.pendapatan_all_text || 0))}
        />
      </View>
      <StatisticTile
        transparent
        title="Transaksi Sukses"
        icon="iconCheckGreenHollow"
        body={onceKnown(known => `${known.persentase_sukses || 0}%`)}
      />
    </>
  )
}

/**
 * The parent passes finished text, so a tile knows nothing about units or currency.
 */
type TileProps = {
  title: string
  /** Absent while it loads. */
  body?: string
  icon: ImageKey
  /** Draws the icon without its blue box. */
  transparent?: boolean
}

/**
 * The shimmer depends on `body` being empty, not on a loading flag. A zero must therefore arrive
 * as text such as "0%", which counts as present, while an empty string would shimmer without end.
 */
function StatisticTile({title, body, icon, transparent}: TileProps) {
  return (
    <View gap={spacings.space6}>
      <Text type="fs12fw700DarkGrey">{title}</Text>
      <View row alignItems="center" gap={spacings.space6}>
        {transparent ? (
          <Icon name={icon} size={spacings.space22} />
        ) : (
          <View style={styles.iconBox}>
            <Icon name={icon} size={spacings.space10} color={colors.white} />
          </View>
        )}
        {body ? (
          <Text type="fs14fw700White">{body}</Text>
        ) : (
          <Shimmer width={spacings.space56} height={spacings.space14} />
        )}
      </View>
    </View>
  )
}

/**
 * `rowGap` takes effect only once a tile has wrapped to a second line, and `columnGap` keeps
 * neighbours apart when `space-between` has no room left to share out.
 */
const styles = StyleSheet.create({
  row: {justifyContent: 'space-between', columnGap: spacings.space8, rowGap: spacings.space16},
  iconBox: {padding: spacings.space5, borderRadius: radius.round5, backgroundColor: colors.blueHub},
})
