/*
 * Serves buyer and seller with one component: side picks the paged source, and the same source
 * goes to the list and to the press handler, so a read notice changes in the list on screen. The
 * REVAMP_NOTIFICATION switch takes the read-all button out of the list, drops the store label and
 * allows the placeholder for a seller without a store.
 */
import {aProfileData} from '@/core/member/cells'
import {useSwitch} from '@/core/remoteConfig/values'
import {useCellValue} from '@/core/state/useCell'
import {NoStorePlaceholder} from '@/shared/store/NoStorePlaceholder'
import {Text} from '@/ui/Text'

import {isStoreNotice, marketTargetOf} from '../rules'
import {DoReadAll, marketLists, type MarketSide} from '../state'
import {NoticeList} from './NoticeList'
import {NoticeRow} from './NoticeRow'
import {ReadAllButton} from './ReadAllButton'
import {useOpenNotice} from './useOpenNotice'

/** The notices about the member's purchases or sales. */
export function MarketNotificationList({side}: {side: MarketSide}) {
  const isRevamped = useSwitch('REVAMP_NOTIFICATION')
  // Without a loaded profile this is false, just as for a member with another status.
  const hasStore = useCellValue(aProfileData)?.store_status === 'Punya toko'
  // Executed without a type below, so it marks the hub's notices as read too.
  const readAll = DoReadAll()
  const open = useOpenNotice(marketLists[side])

  return (
    <NoticeList
      source={marketLists[side]}
      // In the newer design, `MarketNotificationTab` has this button for both lists.
      header={
        isRevamped ? null : <ReadAllButton loading={readAll.loading} onPress={readAll.execute} />
      }
      empty={isRevamped && side === 'seller' && !hasStore ? <NoStorePlaceholder /> : null}
      renderItem={notice => (
        <NoticeRow notice={notice} onPress={() => open(notice, marketTargetOf(notice))}>
          <Text type="fs16fw700White">
            {notice.member_name}
            {!isRevamped && isStoreNotice(notice) && (
              <Text type="fs14fw500DarkGrey"> (Notif Toko)</Text>
            )}
          </Text>
          <Text type="fs14fw500White">{notice.description_mobile}</Text>
        </NoticeRow>
      )}
    />
  )
}
