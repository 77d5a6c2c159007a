/*
 * Reminds the member of purchases that still need a review, using the list that `DashboardPage`
 * loads into a cell. The first purchase is shown with its picture and a button to its order, while
 * the header row leads to the finished orders.
 */
import {StyleSheet} from 'react-native'

import {aListReview} from '@/core/member/cells'
import {pushRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openFinishedOrders} from '../entries'
import {Block, BlockRow, Line} from './parts'

/** The number of purchases without a review, and a button to review the first. */
export function ReviewReminderCard() {
  // A list that is still null is treated like an empty one, so there is no loading state: the card
  // is absent until a purchase turns up.
  const unreviewed = useCellValue(aListReview) ?? []
  const [first] = unreviewed
  // Must stay below the hook, and above the reads of `first`, which rely on it.
  if (!first) return null

  return (
    <Block>
      <BlockRow
        icon="iconStarActive"
        title="Ulasan"
        note={`${unreviewed.length} Produk Lainnya`}
        onPress={openFinishedOrders}
      />
      <Line />
      <View row alignItems="center" gap={spacings.space10}>
        <Image source={{uri: first.variation_thumbnail}} style={styles.picture} />
        <View flex gap={spacings.space4}>
          <Text numberOfLines={1} type="fs14fw700White">
            {first.variation_name}
          </Text>
          <Text numberOfLines={2} type="fs14fw500DarkGrey">
            {first.brand_name}
          </Text>
        </View>
        <Button
          preset="button35"
          text="Beri Ulasan"
          onPress={() => pushRoute('TrasactionDetail', {id_pesanan: first.transaction_code})}
        />
      </View>
    </Block>
  )
}

const styles = StyleSheet.create({
  picture: {width: spacings.space80, height: spacings.space80, borderRadius: radius.round8},
})
