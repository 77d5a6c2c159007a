/*
 * Previews what will go with the next message and lets the user take it off. It keeps no state:
 * the cross passes the remaining attachments to `onChange`, and the parent hands them back as
 * props.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {Attachments} from '../../attachments'
import {ChatProductCard, ChatTransactionCard} from './cards'

type Props = {attachments: Attachments; onChange: (attachments: Attachments) => void}

/** An order and a product are sent together, although only the order's card is shown. */
export function ChatAttachmentPreview({attachments: {order, product}, onChange}: Props) {
  if (!order && !product) return null

  // The cross removes only the card in view. With both attached, the first press leaves
  // `{product}`, whose card then appears; the second leaves `{}`, and the preview disappears.
  return (
    <View style={styles.room}>
      {order && <ChatTransactionCard order={order} />}
      {!order && product && <ChatProductCard product={product} />}
      <Pressable
        aria-label="Hapus lampiran"
        onPress={() => onChange(order ? {product} : {})}
        style={styles.cross}
      >
        <Icon name="iconCross" size={spacings.space12} />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  room: {marginTop: spacings.space8, marginHorizontal: spacings.space16},
  cross: {position: 'absolute', top: 0, right: 0, padding: spacings.space14},
})
