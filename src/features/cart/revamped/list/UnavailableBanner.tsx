/*
 * Warns above the list that some products in the cart can't be processed, and offers a link that
 * scrolls to them. It combines the out-of-stock and closed-store lists and disappears when both
 * are without lines.
 */
import {StyleSheet} from 'react-native'

import {useCellValue} from '@/core/state/useCell'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aCartListNoItem, aCartListStoreClosed} from '../../state/cells'
import {linesOf} from '../../state/rules'

type Props = {onScrollToDisabledProduct: () => void}

export function UnavailableBanner({onScrollToDisabledProduct}: Props) {
  const outOfStock = useCellValue(aCartListNoItem)
  const closed = useCellValue(aCartListStoreClosed)
  // Lines are counted, not stores: three lines out of stock and two from closed stores give 5.
  const count = linesOf([...outOfStock, ...closed]).length
  // This return must stay below the cell reads, as hooks may not be skipped between renders.
  if (count === 0) return null

  return (
    <View row style={styles.bar}>
      <Icon name="iconAlertCircleOrange" size={spacings.space20} />
      <Text wrap type="fs14fw500YellowStatus" paddingVertical={spacings.space8}>
        {`Ada ${count} produk di keranjang kamu yang tidak bisa diproses.`}
      </Text>
      <Pressable onPress={onScrollToDisabledProduct} style={styles.link}>
        <Text type="fs14fw700YellowStatus">Lihat</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    gap: spacings.space8,
    paddingLeft: spacings.space16,
    backgroundColor: colors.yellow,
  },
  link: {paddingVertical: spacings.space12, paddingRight: spacings.space16},
})
