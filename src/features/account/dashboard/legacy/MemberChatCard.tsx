/*
 * Previews one conversation from the member's chat list, with a header row that leads to the whole
 * inbox. Pressing the preview opens the conversation and marks it as read. Two unread numbers
 * appear: the header shows the shared counter, the preview shows the count of this one chat.
 */
import {StyleSheet} from 'react-native'

import {toDate} from '@/core/format/dates'
import {pushRoute} from '@/core/navigation/openRoute'
import {usePagedList} from '@/core/query/usePagedList'
import {fetchListChat, readRow} from '@/features/chat/inboxState'
import {useCounter} from '@/shared/notifications/counters'
import {Pressable} from '@/ui/buttons/Pressable'
import {CountBadge} from '@/ui/feedback/CountBadge'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {openMemberInbox} from '../entries'
import {Block, BlockRow, Line} from './parts'

/** The newest conversation with a store. It comes from the same cached list as the inbox. */
export function MemberChatCard() {
  // Takes the first row, so the card relies on the order of the list and does no sorting. An empty
  // list gives undefined.
  const [chat] = usePagedList(fetchListChat('member')).rows
  const unreadCount = useCounter('counter_buyer_message')
  // Hides the whole card, so the link to the inbox in its header is gone as well when there is no
  // conversation. The hooks above have to run before this return.
  if (!chat) return null

  // Defined after the check, so `chat` is known to exist in it.
  const openChat = () => {
    // Both ids are passed on as they stand in the row, the sender as `memberid` and the receiver
    // as `receiverid`.
    pushRoute('ChatDetail', {
      memberid: chat.sender_id,
      receiverid: chat.receiver_id,
      type: 'member',
    })
    // Not awaited: the conversation opens without waiting for the read mark to finish.
    void readRow(chat.id, 'member')
  }

  return (
    <Block>
      <BlockRow
        icon="iconChat"
        title="Kotak Masuk"
        note="Lihat Semua Pesan"
        unreadCount={unreadCount}
        onPress={openMemberInbox}
      />
      <Line />
      <Pressable testID="lastChatTI" onPress={openChat} style={styles.preview}>
        <Image source={images.illustrationDefaultAvatar} style={styles.avatar} />
        <View flex gap={spacings.space4}>
          <View row alignItems="center" gap={spacings.space8}>
            <Text wrap numberOfLines={1} type="fs14fw700White">
              {chat.store_name}
            </Text>
            <Text type="fs12fw500DarkGrey">{toDate(chat.message_created)}</Text>
          </View>
          <View row alignItems="center" gap={spacings.space8}>
            <Text wrap numberOfLines={1} type="fs14fw500DarkGrey">
              {chat.last_message}
            </Text>
            <CountBadge inline count={Number(chat.unread_count)} />
          </View>
        </View>
      </Pressable>
    </Block>
  )
}

const styles = StyleSheet.create({
  preview: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    padding: spacings.space10,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundImage,
  },
  avatar: {width: spacings.space32, height: spacings.space32, borderRadius: radius.round16},
})
