/*
 * Puts together the revamped dashboard: summary, orders, balance and a last section with chat,
 * reviews and the member's store. The shared page component wraps the sections, which take no
 * props and read what they need themselves.
 */
import {aListReview} from '@/core/member/cells'
import {pushRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {MenuSection} from '@/ui/menu/MenuSection'
import {MenuTile} from '@/ui/menu/MenuTile'
import {images} from '@/ui/theme/images'

import {MyOrdersMenu} from '../../menu/MyOrdersMenu'
import {DashboardPage} from '../DashboardPage'
import {openFinishedOrders, openMemberInbox} from '../entries'
import {BalanceCard} from './BalanceCard'
import {TileIcon, TileRow} from './parts'
import {TransactionSummary} from './TransactionSummary'

export function MarketDashboardRevamp() {
  return (
    <DashboardPage>
      <TransactionSummary />
      <MyOrdersMenu />
      <BalanceCard />
      <MarketDashboardOthers />
    </DashboardPage>
  )
}

function MarketDashboardOthers() {
  // Until the list has loaded there is no length, so the tile gets no counter instead of a zero.
  // With three orders waiting for a review it gets 3.
  const unreviewed = useCellValue(aListReview)

  return (
    <MenuSection title="Lainnya">
      <TileRow>
        <MenuTile
          title="Chat"
          iconCustom={<TileIcon name="iconChat" />}
          onPress={openMemberInbox}
        />
        <MenuTile
          title="Ulasan"
          icon={images.iconStarDarkGrey}
          counter={unreviewed?.length}
          onPress={openFinishedOrders}
        />
        <MenuTile
          title="Toko Saya"
          iconCustom={<TileIcon name="iconStore" />}
          onPress={() => pushRoute('StoreStack')}
        />
      </TileRow>
    </MenuSection>
  )
}
