/*
 * Draws one message of the timeline, its attached cards and its sending state. The conversation
 * tells on which side the message belongs, and goes to `retryChat` together with the item's key.
 * While sending, a mark stands beside the time; after a failure the bubble is dimmed and a row
 * with a retry button follows the cards.
 */
import {StyleSheet} from 'react-native'

import {toDate} from '@/core/format/dates'
import {runTask} from '@/core/tasks/runTask'
import {Bubble} from '@/shared/chat/Bubble'
import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {Conversation} from '../../api'
import {retryChat} from '../sending'
import type {MessageItem} from '../timeline'
import {ChatProductCard, ChatTransactionCard} from './cards'
import {SendingMark} from './SendingMark'

type Props = {item: MessageItem; conversation: Conversation}

/** A message, with the order and the product that were sent with it. */
export function ChatBubble({item, conversation}: Props) {
  const {key, message, state, isUnanswered} = item
  const {chat, chat_created, transaction_detail: order, product_detail: product} = message
  // Both values name a side of the conversation, not a person. For a signed-in store, messages of
  // type 'store' are its own and those of type 'member' the other party's.
  const side = message.type === conversation.type ? 'own' : 'other'

  // `isUnanswered` changes only the wording of a failure, from "failed to send" to "may already
  // have been sent". The retry button is there in both cases.
  return (
    <>
      <Bubble side={side} style={state === 'failed' && styles.failed}>
        <Text selectable type="fs16fw400White">
          {chat}
        </Text>
        <View style={styles.end}>
          {state === 'sending' && <SendingMark />}
          <Text type="fs10fw400White">{toDate(chat_created, 'hh:mm')}</Text>
        </View>
      </Bubble>
      {order && <ChatTransactionCard order={order} side={side} />}
      {product && <ChatProductCard product={product} side={side} />}
      {state === 'failed' && (
        <View style={styles.end}>
          <Text role="alert" type="fs14fw600Red">
            {isUnanswered ? 'Mungkin sudah terkirim' : 'Gagal terkirim'}
          </Text>
          <Pressable
            hitSlop={spacings.space8}
            onPress={() => runTask(retryChat, conversation, key)}
            style={styles.retry}
          >
            <Text underline type="fs14fw700White">
              Coba Lagi
            </Text>
          </Pressable>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  failed: {opacity: 0.6},
  end: {flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: spacings.space4},
  retry: {paddingVertical: spacings.space6, paddingLeft: spacings.space6},
})
