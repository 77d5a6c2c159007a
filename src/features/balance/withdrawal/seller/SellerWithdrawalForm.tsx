/*
 * Puts the store's withdrawal form and its withdrawal history side by side as two tabs, each half
 * the screen wide.
 */
import {Screen} from '@/ui/layout/Screen'
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'
import {display} from '@/ui/theme/metrics'

import {WithdrawalForm} from './WithdrawalForm'
import {WithdrawalHistory} from './WithdrawalHistory'

export function SellerWithdrawalForm() {
  // With this back behaviour, going back leaves the screen instead of returning to the other tab.
  return (
    <Screen edges={['bottom']}>
      <TopTabNavigator tabWidth={display.halfScreenWidth} backBehavior="none">
        <TopTabScreen name="Penarikan Dana" component={WithdrawalForm} />
        <TopTabScreen name="Riwayat Transaksi" component={WithdrawalHistory} />
      </TopTabNavigator>
    </Screen>
  )
}
