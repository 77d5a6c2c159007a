/*
 * Puts the asset and collection pages in two tabs, each just under half the screen wide, where the
 * back key doesn't step between tabs.
 */
import {TopTabNavigator, TopTabScreen} from '@/ui/tabs/TopTabNavigator'
import {display} from '@/ui/theme/metrics'

import {Collection} from './Collection'
import {OthersNFT} from './OthersNFT'

export function NFTDashboardTopTab() {
  return (
    <TopTabNavigator look="nft" backBehavior="none" tabWidth={display.halfScreenWidth - 1}>
      <TopTabScreen name="Asset" component={OthersNFT} />
      <TopTabScreen name="Collection" component={Collection} />
    </TopTabNavigator>
  )
}
