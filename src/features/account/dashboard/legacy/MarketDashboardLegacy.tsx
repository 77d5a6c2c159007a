/*
 * Lays out the older dashboard as a column of blocks: order shortcuts, wallet, two order totals,
 * the latest chat, a review reminder and the store button. `DashboardPage` around it loads the
 * wallet and the reviews, which the blocks then read from cells. The chat and review cards return
 * nothing when they have no row to show, so the column closes up without them.
 */
import {figureText, thousandSeparator} from '@/core/format/money'
import {useTranslator} from '@/core/i18n/translator'
import {aDashboardData} from '@/core/member/cells'
import {pushRoute} from '@/core/navigation/openRoute'
import {useSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {refetchInbox} from '@/features/chat/inboxState'
import {openHistory} from '@/features/orders/history/transactionListState'
import {menusTransaction} from '@/shared/order/orderStatuses'
import {Button} from '@/ui/buttons/Button'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {TransactionStatusDashboard} from '../../menu/TransactionStatusDashboard'
import {DashboardPage} from '../DashboardPage'
import {MemberChatCard} from './MemberChatCard'
import {Block, BlockRow, Line} from './parts'
import {ReviewReminderCard} from './ReviewReminderCard'
import {WalletBlocks} from './WalletBlocks'

export function MarketDashboardLegacy() {
  const translate = useTranslator()
  // May be null until the wallet has loaded. `figureText` gets the wallet together with a function
  // for the known case, so the totals below never read a field of a missing wallet. Within a known
  // wallet, an absent or empty total counts as 0 and the amount reads "Rp 0".
  const wallet = useCellValue(aDashboardData)

  // The chat list is not among the things `DashboardPage` reloads, so a pull has to refetch the
  // inbox through `onReload`. Without it the chat card would keep its old row after a pull.
  return (
    <DashboardPage onReload={() => refetchInbox('member')}>
      <View gap={spacings.space8}>
        <Block>
          <BlockRow
            icon="iconOrder"
            title="Pesanan Saya"
            note="Lihat Semua"
            onPress={() => openHistory()}
          />
          <Line />
          <View row>
            {menusTransaction(translate).map(shortcut => (
              <TransactionStatusDashboard key={shortcut.statusIndex} {...shortcut} />
            ))}
          </View>
        </Block>
        <WalletBlocks />
        <Block>
          <BlockRow
            icon="iconChart"
            title="Total Transaksi"
            note={figureText(wallet, known => thousandSeparator(known.transaksi_selesai || 0))}
          />
        </Block>
        <Block>
          <BlockRow
            icon="iconDollar"
            title="Jumlah Transaksi"
            note={figureText(
              wallet,
              known => `Rp ${thousandSeparator(known.jumlah_transaksi || 0)}`,
            )}
          />
        </Block>
        <MemberChatCard />
        <ReviewReminderCard />
        <ManageStoreButton />
      </View>
    </DashboardPage>
  )
}

function ManageStoreButton() {
  // With the switch off, the padding around the button disappears too. The hook runs on every
  // render, as it is called in the condition itself and not after a return.
  if (!useSwitch('SELLER_CONFIG')) return null

  return (
    <View paddingVertical={spacings.space8} marginHorizontal={spacings.space15}>
      <Button
        preset="button50blueMarket"
        text="Kelola Toko"
        onPress={() => pushRoute('StoreStack')}
      />
    </View>
  )
}
