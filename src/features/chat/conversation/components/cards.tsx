/*
 * Draws the order or product that belongs to a chat message: a picture beside a column of texts.
 * The two exported cards pick the texts and hand them as children to `Card`, which owns the frame,
 * the picture and the sizes. `side` passes through unchanged and decides there between the layout
 * for the message list and the one for the preview.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {statusColor} from '@/core/format/statusColor'
import {Bubble, type BubbleSide} from '@/shared/chat/Bubble'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {percentOfWidth, radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {OrderAttachment, ProductAttachment} from '../../attachments'

/** Without a side, the card is the preview above the text field. */
type Placed = {side?: BubbleSide}

/**
 * Gives `Card` no colour and so leaves the background to `Bubble`, while the product card sets its
 * own. The colour of the pill follows from the status code, its words from the separate status
 * text.
 */
export function ChatTransactionCard({order, side}: Placed & {order: OrderAttachment}) {
  return (
    <Card side={side} photo={order.product_photo}>
      <View
        backgroundColor={statusColor(order.transaction_status)}
        style={[styles.pill, side === 'own' && styles.outlined]}
      >
        <Text type="fs12fw700White">{order.transaction_status_text}</Text>
      </View>
      <Text type="fs16fw600White">{order.transaction_code}</Text>
    </Card>
  )
}

export function ChatProductCard({product, side}: Placed & {product: ProductAttachment}) {
  // Rounded down, so 12.9 shows as "12%". With 0.5 the result is 0, and the old price and the
  // badge are both left out.
  const discount = Math.floor(product.master_percentage)

  // Without a brand the title would begin with a space, hence the `trim`. An empty price text
  // shows as "Rp 0".
  return (
    <Card side={side} photo={product.product_photo} color={colors.textField}>
      <Text numberOfLines={2} type="fs14fw700White">
        {`${product.brand_name ?? ''} ${product.product_name}`.trim()}
      </Text>
      {discount > 0 && (
        <View row alignItems="center" gap={spacings.space6}>
          <Text lineThrough type="fs12fw500DarkGrey">{`Rp ${product.master_price_text},-`}</Text>
          <Text type="fs10fw700White" style={styles.discount}>{`${discount}%`}</Text>
        </View>
      )}
      <Text type="fs16fw700Primary">{`Rp ${product.product_price_text || '0'}`}</Text>
    </Card>
  )
}

type CardProps = Placed & {photo: string; color?: string; children: ReactNode}

function Card({side, photo, color, children}: CardProps) {
  // The presence of `side` also picks the style below, so the picture and the frame change
  // together.
  const size = percentOfWidth(side ? 15 : 20)

  return (
    <Bubble side={side} color={color} style={[styles.card, side ? styles.inList : styles.preview]}>
      <View width={size} height={size} style={styles.photo}>
        <Image source={{uri: photo}} resizeMode="cover" />
      </View>
      <View flex alignItems="flex-start" gap={spacings.space2}>
        {children}
      </View>
    </Bubble>
  )
}

/**
 * The width of `inList` is worked out once, when the module loads, but the picture's size at each
 * render.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    paddingLeft: spacings.space8,
  },
  inList: {width: percentOfWidth(70), marginTop: spacings.space4},
  preview: {paddingRight: spacings.space36},
  photo: {overflow: 'hidden', borderRadius: radius.round8, backgroundColor: colors.backgroundImage},
  pill: {
    paddingHorizontal: spacings.space8,
    paddingVertical: spacings.space2,
    borderRadius: radius.round10,
  },
  // The border sets the status label off from the chat bubble, which can have the same colour.
  outlined: {borderWidth: 1, borderColor: colors.white},
  discount: {
    paddingHorizontal: spacings.space4,
    paddingVertical: spacings.space1,
    borderRadius: radius.round4,
    backgroundColor: colors.red,
  },
})
