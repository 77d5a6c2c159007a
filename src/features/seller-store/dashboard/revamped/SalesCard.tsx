/*
 * Lays out the sales section of the revamped dashboard as one row of tiles, plus a link to the
 * orders of all statuses. Each tile comes from `menusTransaction` and hands its category straight
 * to `openStoreOrders`. The parent passes in the number of new orders, and the card itself keeps
 * no state.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {CountBadge, labelWithCount} from '@/ui/feedback/CountBadge'
import {MenuLink} from '@/ui/menu/MenuLink'
import {MenuSection} from '@/ui/menu/MenuSection'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openStoreOrders, ORDER_TAB} from '../actions'

const TITLE = 'Penjualan'

/**
 * `category` decides which orders a tile opens, serves as the React key and selects the tile that
 * shows a count. Two entries with the same category would therefore clash.
 */
const menusTransaction = [
  {title: 'Pesanan Baru', icon: 'iconProcess', category: ORDER_TAB.toProcess},
  {title: 'Terkirim', icon: 'iconSendFilledBlue', category: ORDER_TAB.sent},
  {title: 'Selesai', icon: 'iconCartFillGreen', category: ORDER_TAB.done},
  {title: 'Dikomplain', icon: 'iconAlertCircleRed', category: ORDER_TAB.complained},
] as const

/** Buttons that open the store's orders by their status. */
export function SalesCard({newOrders = 0}: {newOrders?: number}) {
  const seeAll = (
    <MenuLink text="Lihat Semua" of={TITLE} onPress={() => openStoreOrders(ORDER_TAB.all)} />
  )

  return (
    <MenuSection title={TITLE} titleRight={seeAll}>
      <View row>
        {menusTransaction.map(({title, icon, category}) => {
          // Only the tile for new orders has a count to show. With `newOrders` at 3, "Pesanan
          // Baru" gets 3 and the other tiles get 0, in the badge as well as in the spoken label.
          const count = category === ORDER_TAB.toProcess ? newOrders : 0
          return (
            <Pressable
              key={category}
              aria-label={labelWithCount(title, count)}
              onPress={() => openStoreOrders(category)}
              style={styles.tile}
            >
              <Icon name={icon} size={spacings.space30} />
              <Text center type="fs14fw500White">
                {title}
              </Text>
              <CountBadge count={count} max={99} size={spacings.space22} style={styles.badge} />
            </Pressable>
          )
        })}
      </View>
    </MenuSection>
  )
}

/**
 * `left: '50%'` starts the badge at the middle of the tile and the margin moves it a little to the
 * right, so it keeps its place beside the centred icon whatever width `flex: 1` gives the tile.
 */
const styles = StyleSheet.create({
  tile: {flex: 1, alignItems: 'center', gap: spacings.space6, paddingTop: spacings.space8},
  badge: {top: 0, left: '50%', marginLeft: spacings.space6},
})
