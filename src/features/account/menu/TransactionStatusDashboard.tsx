/*
 * Draws the order status tiles, which open the history at their own status index. The wrapper used
 * in the orders menu makes the title white and puts a short line between neighbouring tiles.
 */
import {StyleSheet} from 'react-native'

import {openHistory} from '@/features/orders/history/transactionListState'
import type {TransactionShortcut} from '@/shared/order/orderStatuses'
import {Pressable} from '@/ui/buttons/Pressable'
import {Image} from '@/ui/picture/Image'
import {Text, type TextProps} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** The status "complained", which has the last tile in the row. */
const LAST_STATUS_INDEX = 6

/** A tile that opens the orders of one status. */
export function MenuTransactionItem({
  title,
  logo,
  statusIndex,
  type = 'fs14fw500DarkGrey',
}: TransactionShortcut & Pick<TextProps, 'type'>) {
  return (
    <Pressable onPress={() => openHistory(statusIndex)} style={styles.tile}>
      <Image source={logo} style={styles.logo} />
      <Text center type={type}>
        {title}
      </Text>
    </Pressable>
  )
}

/**
 * The line follows the tile, so the tile with index 6 goes without one. This relies on that status
 * being last in the row: if the order changes, the constant has to change too.
 */
export function TransactionStatusDashboard(props: TransactionShortcut) {
  return (
    <>
      <MenuTransactionItem {...props} type="fs14fw500White" />
      {props.statusIndex !== LAST_STATUS_INDEX && <View style={styles.line} />}
    </>
  )
}

/**
 * Tiles share the width equally, while the line keeps its fixed width between them.
 */
const styles = StyleSheet.create({
  tile: {flex: 1, alignItems: 'center', gap: spacings.space6, paddingVertical: spacings.space6},
  logo: {width: spacings.space26, height: spacings.space26},
  line: {
    width: spacings.space3,
    height: spacings.space26,
    marginTop: spacings.space6,
    borderRadius: radius.round4,
    backgroundColor: colors.textField,
  },
})
