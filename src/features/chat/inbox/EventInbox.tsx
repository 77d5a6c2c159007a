/*
 * Lists the events and opens an event's page when its row is pressed. Rows come from the same
 * paged list that the page searches when it knows only an id. Opening a row marks it as read,
 * whereas its dot depends on clicks that are counted on the page.
 */
import {StyleSheet} from 'react-native'

import {eventDateFormat} from '@/core/format/relativeTime'
import {useNow} from '@/core/hooks/useNow'
import {pushRoute} from '@/core/navigation/openRoute'
import {useCatchUp} from '@/core/query/useCatchUp'
import {usePagedList} from '@/core/query/usePagedList'
import {InboxRow} from '@/shared/chat/InboxRow'
import {UnreadDot} from '@/shared/chat/UnreadDot'
import {Empty} from '@/ui/feedback/Empty'
import {htmlToText} from '@/ui/html/htmlToText'
import {ListView} from '@/ui/list/ListView'
import {Image} from '@/ui/picture/Image'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'

import type {MarketEvent} from '../api'
import {eventParamsOf} from '../event/params'
import {fetchListEvent, readRow} from '../inboxState'

export function EventInbox() {
  const list = usePagedList(fetchListEvent())
  useCatchUp(fetchListEvent())

  return (
    <ListView
      list={list}
      keyExtractor={({id}, index) => `${id}-${index}`}
      renderItem={event => <EventChatItem event={event} />}
      empty={
        <Empty
          picture="emptyChat"
          title="Belum ada event"
          text="Event yang berlangsung akan muncul di sini"
        />
      }
    />
  )
}

/**
 * The unread dot stays until the member opens the link on the event's page (`event_clicks`), even
 * if `unread_count` is 0.
 */
function EventChatItem({event}: {event: MarketEvent}) {
  // An empty banner address falls back on a bundled picture.
  const banner = event.event_banner ? {uri: event.event_banner} : images.illustrationDefaultAvatar
  const date = useNow(() => eventDateFormat(event.event_date))

  // Two ids are in play: `event.id` names the inbox row to mark as read, while the params carry
  // `event_id`. They also carry the title and text, so the page needn't load the list.
  function open() {
    if (event.unread_count > 0) void readRow(event.id, 'event')
    pushRoute('EventDetail', eventParamsOf(event))
  }

  // The description may be HTML, so it is reduced to text, and each run of whitespace becomes one
  // space: 'Diskon', two line breaks and 'hadiah' read 'Diskon hadiah'.
  return (
    <InboxRow
      picture={<Image source={banner} resizeMode="cover" style={styles.banner} />}
      title={event.event_title}
      preview={htmlToText(event.event_description).replace(/\s+/g, ' ')}
      time={date}
      mark={<UnreadDot hide={event.event_clicks > 0} />}
      onPress={open}
    />
  )
}

const styles = StyleSheet.create({
  banner: {
    width: spacings.space40,
    height: spacings.space40,
    borderRadius: radius.round8,
    backgroundColor: colors.backgroundImage,
  },
})
