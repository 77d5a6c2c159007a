/*
 * Feeds the pages of announcements into the shared NoticeList, with a header button whose task
 * marks announcements as read and then has this list reloaded.
 */
import {Text} from '@/ui/Text'

import {announcementTextOf} from '../rules'
import {DoReadAllUpdate, fetchListAnnoucment} from '../state'
import type {Announcement} from '../types'
import {NoticeList} from './NoticeList'
import {NoticeRow} from './NoticeRow'
import {ReadAllButton} from './ReadAllButton'

/** News from the marketplace. Unlike other notices, announcements can't be pressed. */
export function AnnouncementList() {
  // Announcements have a read-all request of their own; DoReadAll reloads only the hub and market
  // lists.
  const readAll = DoReadAllUpdate()

  return (
    <NoticeList
      source={fetchListAnnoucment()}
      header={<ReadAllButton loading={readAll.loading} onPress={readAll.execute} />}
      renderItem={renderAnnouncement}
    />
  )
}

const renderAnnouncement = (announcement: Announcement) => (
  <NoticeRow notice={announcement}>
    <Text type="fs16fw700White">{announcement.title}</Text>
    <Text type="fs14fw500White">{announcementTextOf(announcement)}</Text>
  </NoticeRow>
)
