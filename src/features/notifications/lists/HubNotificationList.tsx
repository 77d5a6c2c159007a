/*
 * Connects the hub's paged source to the shared list and row components. The REVAMP_NOTIFICATION
 * switch affects both the sender's picture and which notices lead somewhere, while the rules
 * module supplies text and target. A press goes through useOpenNotice, which marks the row in the
 * same hubList that is drawn here.
 */
import {limitText} from '@/core/format/text'
import {useSwitch} from '@/core/remoteConfig/values'
import {Avatar} from '@/ui/picture/Avatar'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

import {hubTargetOf, hubTextOf} from '../rules'
import {DoReadAll, hubList} from '../state'
import type {HubNotification} from '../types'
import {NoticeList} from './NoticeList'
import {NoticeRow} from './NoticeRow'
import {ReadAllButton} from './ReadAllButton'
import {useOpenNotice} from './useOpenNotice'

/**
 * Name and text share two lines, so an unlimited name could push the text out of sight.
 */
const LONGEST_NAME = 35

/** Notices about the member's posts and new followers. */
export function HubNotificationList() {
  const isRevamped = useSwitch('REVAMP_NOTIFICATION')
  const readAll = DoReadAll()
  const open = useOpenNotice(hubList)

  return (
    <NoticeList
      source={hubList}
      header={<ReadAllButton loading={readAll.loading} onPress={() => readAll.execute('nu-hub')} />}
      renderItem={notice => (
        <NoticeRow
          alwaysShowsAge
          notice={notice}
          picture={<SenderPicture notice={notice} isRevamped={isRevamped} />}
          onPress={() => open(notice, hubTargetOf(notice, isRevamped))}
        >
          <Text numberOfLines={2} type="fs14fw500White">
            <Text type="fs14fw700White">{limitText(notice.name_razur, LONGEST_NAME)}</Text>
            {hubTextOf(notice)}
          </Text>
        </NoticeRow>
      )}
    />
  )
}

function SenderPicture({notice, isRevamped}: {notice: HubNotification; isRevamped: boolean}) {
  // Only the older design gives a sender named "admin", in any letter case, a badge; the revamped
  // one uses the avatar below for every sender.
  if (!isRevamped && notice.name_razur.toLowerCase() === 'admin') {
    return <Icon name="iconBadgePobbo" size={spacings.space40} />
  }
  return (
    <Avatar
      image={notice.pic_profile ? {uri: notice.pic_profile} : images.illustrationDefaultAvatar}
    />
  )
}
