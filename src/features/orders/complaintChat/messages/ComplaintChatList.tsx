/*
 * Shows a complaint's messages with a line for each day, or a placeholder or a failure in their
 * place, depending on the chat's status. `withDayLines` mixes day entries into the messages, and
 * `isMessage` tells the two apart again for the keys and for drawing. The messages must arrive
 * newest first, because the first one decides when the list jumps to its newest entry.
 */
import {useEffect, useRef, useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {toDate} from '@/core/format/dates'
import {ChatList, type ChatListHandle} from '@/shared/chat/ChatList'
import {ChatShimmer} from '@/shared/chat/ChatShimmer'
import {DayLine} from '@/shared/chat/DayLine'
import {withDayLines, type DayItem} from '@/shared/chat/dayLines'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import type {ComplaintMessage} from '../api'
import {reloadComplaintChat} from '../liveChat'
import type {ComplaintChat} from '../useComplaintChat'
import {ComplaintChatItem} from './ComplaintChatItem'

type Entry = ComplaintMessage | DayItem

/**
 * Tests whether the field exists and not what it holds, so a message with only a photo and an
 * empty text still counts as a message.
 */
const isMessage = (entry: Entry): entry is ComplaintMessage => 'resolusi' in entry

/** A message from a push has no id yet, so its time and its text make the key. */
const keyOf = (entry: Entry) =>
  isMessage(entry) ? entry.id || `${entry.resolusi_created} ${entry.resolusi}` : entry.id

/** The messages of a complaint, grouped by day, with the newest at the bottom. */
export function ComplaintChatList({chat}: {chat: ComplaintChat}) {
  const {transactionId, messages, memberCode, status} = chat
  const list = useRef<ChatListHandle>(null)
  const [isRefreshing, setRefreshing] = useState(false)

  // The list jumps only when the newest message changes, so a reload that brings nothing new
  // leaves the member's place alone. A pushed message can cause two jumps: its key is first its
  // time and text, and becomes its id after the reload. With no messages the key is undefined, and
  // while another view replaces the list, the empty ref makes the call do nothing.
  const newestKey = messages[0] && keyOf(messages[0])
  useEffect(() => list.current?.showNewest(), [newestKey])

  // Has its own flag, so that the refresh indicator follows the member's pull and not the reloads
  // that a reply or a push starts.
  async function refresh() {
    setRefreshing(true)
    await reloadComplaintChat(transactionId)
    setRefreshing(false)
  }

  const renderEntry = (entry: Entry) =>
    isMessage(entry) ? (
      <ComplaintChatItem item={entry} transactionId={transactionId} memberCode={memberCode} />
    ) : (
      <DayLine text={toDate(entry.date, 'DD MMMM YYYY')} />
    )

  // These early returns must stay below the hooks above, since React needs the same hooks in the
  // same order at each render.
  if (status === 'loading') return <ChatShimmer />
  if (status === 'failed') {
    return (
      <ScrollView contentContainerStyle={styles.failure}>
        <ComplaintChatDisclaimer />
        <LoadFailure onRetry={chat.reload} />
      </ScrollView>
    )
  }

  return (
    <ChatList
      ref={list}
      items={withDayLines(messages, message => message.resolusi_created)}
      keyOf={keyOf}
      renderItem={renderEntry}
      start={<ComplaintChatDisclaimer />}
      refreshing={isRefreshing}
      onRefresh={refresh}
    />
  )
}

/**
 * Stays on one line: on a narrow screen the letters shrink instead of wrapping.
 */
function ComplaintChatDisclaimer() {
  return (
    <Text
      center
      adjustsFontSizeToFit
      numberOfLines={1}
      type="fs12fw400DarkGrey"
      style={styles.disclaimer}
    >
      Nuvexa tidak bertanggung jawab atas transaksi diluar platform kami.
    </Text>
  )
}

const styles = StyleSheet.create({
  failure: {flexGrow: 1},
  disclaimer: {paddingHorizontal: spacings.space4, paddingVertical: spacings.space8},
})
