/*
 * Puts the stock badge, the search field and the button for adding codes above a code list, with a
 * placeholder for the time when the count is loading. The header keeps no state: the search text
 * comes from the list and goes back to it through `onSearch`.
 */
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Shimmer} from '@/ui/feedback/Shimmer'
import {TextInput} from '@/ui/input/TextInput'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {VoucherStockBadge} from './VoucherStockBadge'

type Props = {
  /**
   * Undefined means unknown, which the badge shows as a dash, unlike 0, which it marks as sold
   * out.
   */
  count: number | undefined
  search: string
  onSearch: (text: string) => void
  onAdd: () => void
}

/** The top of `VoucherCodeList` and of `LocalVoucherCodeList`. */
export function VoucherListHeader({count, search, onSearch, onAdd}: Props) {
  return (
    <View style={styles.header}>
      <VoucherStockBadge num={count} />
      <TextInput
        placeholder="Cari Kode"
        value={search}
        onChangeText={onSearch}
        iconRight={images.iconSearchGray}
        backgroundColor={colors.backgroundProduct}
        style={styles.search}
      />
      <View row alignItems="center" justifyContent="space-between">
        <Text role="heading" type="fs18fw700White">
          List Kode Voucher
        </Text>
        <Button preset="button40GreenBorderPrimay" text="+ Tambah Kode" onPress={onAdd} />
      </View>
    </View>
  )
}

/** As high as the header, so that the rows don't jump when it appears. */
export function VoucherListHeaderShimmer() {
  // The equal height comes from the `minHeight` in the shared `styles.header`, not from the two
  // bars, so both components must keep using that style.
  return (
    <View style={styles.header}>
      <Shimmer height={spacings.space50} />
      <Shimmer height={spacings.space50} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    minHeight: spacings.space200,
    gap: spacings.space12,
    paddingTop: spacings.space16,
    paddingBottom: spacings.space8,
  },
  search: {borderRadius: radius.round8, paddingRight: spacings.space6},
})
