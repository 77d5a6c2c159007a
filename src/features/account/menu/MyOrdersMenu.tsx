/*
 * Shows a tile for each order status, and a link to the whole history.
 */
import {useTranslator} from '@/core/i18n/translator'
import {openHistory} from '@/features/orders/history/transactionListState'
import {menusTransaction} from '@/shared/order/orderStatuses'
import {MenuLink} from '@/ui/menu/MenuLink'
import {MenuSection} from '@/ui/menu/MenuSection'
import {View} from '@/ui/View'

import {TransactionStatusDashboard} from './TransactionStatusDashboard'

const TITLE = 'Pesanan Saya'

export function MyOrdersMenu() {
  const translate = useTranslator()
  // Called without an index, unlike the tiles, which pass theirs. The wrapper matters: handing
  // over openHistory directly could pass the press event as the status.
  const seeAll = <MenuLink text="Lihat Semua" of={TITLE} onPress={() => openHistory()} />

  return (
    <MenuSection title={TITLE} titleRight={seeAll}>
      <View row>
        {menusTransaction(translate).map(shortcut => (
          <TransactionStatusDashboard key={shortcut.statusIndex} {...shortcut} />
        ))}
      </View>
    </MenuSection>
  )
}
