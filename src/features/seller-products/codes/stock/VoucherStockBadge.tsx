/*
 * Shows the number of available codes and stresses a low one with a red mark and a coloured
 * border.
 */
import {StyleSheet} from 'react-native'

import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

const FEW_CODES = 5

/**
 * 0 gives " HABIS", 1 to 5 give " HAMPIR HABIS", and 6 gives no mark. Undefined must be tested
 * first: both comparisons are false for it, so it would otherwise count as nearly sold out.
 */
function markOf(count: number | undefined) {
  if (count === undefined || count > FEW_CODES) return undefined
  return count < 1 ? ' HABIS' : ' HAMPIR HABIS'
}

/** How many codes are for sale, or a dash if the count is unknown. */
export function VoucherStockBadge({num}: {num: number | undefined}) {
  const mark = markOf(num)

  return (
    <View row testID="voucherStockBadgeTI" style={[styles.badge, mark && styles.low]}>
      {num !== undefined && (
        <Icon name={num < 1 ? 'iconRedCrossCircle' : 'iconCheckGreen'} size={spacings.space24} />
      )}
      <Text type="fs12fw700White" style={styles.words}>
        TOTAL VOUCHER TERSEDIA
        {mark && <Text type="fs12fw700Red">{mark}</Text>}
      </Text>
      <Text type="fs24fw700White">{num ?? '–'}</Text>
    </View>
  )
}

/**
 * The transparent border reserves its width, so the badge keeps its size when `low` colours it.
 */
const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    gap: spacings.space10,
    minHeight: spacings.space56,
    paddingHorizontal: spacings.space14,
    borderWidth: spacings.space1,
    borderColor: colors.transparent,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundProduct,
  },
  low: {borderColor: colors.statusCanceled},
  words: {flex: 1},
})
