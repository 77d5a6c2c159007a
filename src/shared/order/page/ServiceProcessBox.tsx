/*
 * Shows the badge of the special service under which an item was sold, and beside it the caller's
 * countdown while that applies. An ordinary item gets no box. The two flags come from the item
 * through `rules`, and the caller supplies the title and the countdown.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {TransactionStatus, type OrderItem} from '../records'
import {isInstantItem, isKilatItem} from './rules'

type Props = {
  item: OrderItem
  title: string
  /** Shown while a Proses Kilat item waits for its store. */
  countdown: ReactNode
}

/** The service with which an item was sold: Instant or Proses Kilat. */
export function ServiceProcessBox({item, title, countdown}: Props) {
  if (!isInstantItem(item) && !isKilatItem(item)) return null
  // The countdown belongs to the processing status alone: a Kilat item with status "2" shows it,
  // and the same item with "3" keeps the box without it.
  const isCounting = isKilatItem(item) && item.status_code === TransactionStatus.processing

  // If an item has both flags, the Instant picture wins, but the countdown still follows the Kilat
  // flag.
  return (
    <View row style={styles.box}>
      <View flex gap={spacings.space4}>
        <Text type="fs14fw700White">{title}</Text>
        <Image
          source={isInstantItem(item) ? images.badgeInstant : images.tenMinutesBlue}
          style={styles.picture}
        />
      </View>
      {isCounting && countdown}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    padding: spacings.space12,
    borderRadius: radius.round10,
    backgroundColor: colors.background,
  },
  picture: {width: spacings.space80, height: spacings.space30},
})
