/*
 * Lays out one order line for the store, from the buyer's name through product, codes, note and
 * subtotal down to the action buttons. Shared order parts do much of the drawing; the code here
 * adds what the seller needs, namely the controls for copying codes and the note, and the
 * countdown for the service process. The line supplies all the data shown, and the order's id is
 * merely passed on to the actions.
 */
import {copy} from '@/core/copy'
import {MinutesAndSeconds} from '@/shared/order/MinutesAndSeconds'
import {AutoDeadlineChip} from '@/shared/order/page/AutoDeadlineChip'
import {CopyControl} from '@/shared/order/page/CopyControl'
import {ItemProduct} from '@/shared/order/page/ItemProduct'
import {LabelValueRow} from '@/shared/order/page/OrderSection'
import {kilatEndOf, quantityOf} from '@/shared/order/page/rules'
import {ServiceProcessBox} from '@/shared/order/page/ServiceProcessBox'
import {VoucherCodesButton} from '@/shared/order/page/VoucherCodesButton'
import {Pressable} from '@/ui/buttons/Pressable'
import {useCountdown} from '@/ui/countdown/useCountdown'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {SellerOrderActions} from '../actions/SellerOrderActions'
import {joinCodes} from '../rules'
import type {SellerOrderLineItem} from '../sellerTransactionApi'
import type {Sale} from '../sellerTransactionDetailState'

/**
 * Used by both ways of copying the note, the labelled control and a press on the text, so that
 * they confirm with the same words.
 */
const NOTE_COPIED = 'Catatan tersalin!'

/** One line of an order: who bought what, and what the store can do about it now. */
export function SellerOrderLine({orderId, line}: Sale) {
  return (
    <View gap={spacings.space12} testID="sellerOrderLineTI">
      <View row alignItems="center" gap={spacings.space8}>
        <Icon name="buyerIcon" size={spacings.space16} />
        <Text wrap type="fs16fw700White" numberOfLines={2}>
          {line.member_name}
        </Text>
      </View>
      <View row alignItems="center" gap={spacings.space12}>
        <View flex gap={spacings.space2}>
          <Text type="fs12fw500DarkGrey">ID Transaksi</Text>
          <Text type="fs14fw700White">{line.order_code}</Text>
        </View>
        <AutoDeadlineChip item={line} color={colors.orange} />
      </View>
      <ItemProduct item={line}>
        <View row alignItems="center" gap={spacings.space8} marginTop={spacings.space4}>
          <Text wrap type="fs14fw700White">{`Rp ${line.price_text} x ${quantityOf(line)}`}</Text>
          <OrderVoucherCodesButton line={line} />
        </View>
      </ItemProduct>
      <OrderNoteBlock note={line.note} />
      <LabelValueRow label="Sub Total">{`Rp ${line.subtotal_text}`}</LabelValueRow>
      <ServiceProcessBox
        item={line}
        title="Proses layanan"
        countdown={<KilatCountdown line={line} />}
      />
      <SellerOrderActions orderId={orderId} line={line} />
    </View>
  )
}

/**
 * The shared button decides when codes are drawn; this component only tells it how the copy
 * controls look and what they copy.
 */
function OrderVoucherCodesButton({line}: {line: SellerOrderLineItem}) {
  // `words` is what the seller reads and `value` what gets copied. For "Salin Semua" the value is
  // all codes joined into one text, for "Salin Code" it is a single code.
  const drawControl = (words: string, value: string) => (
    <CopyControl type="fs14fw600Primary" value={value}>
      {words}
    </CopyControl>
  )

  return (
    <VoucherCodesButton
      item={line}
      drawCopyAll={codes => drawControl('Salin Semua', joinCodes(codes))}
      drawCopy={code => drawControl('Salin Code', code)}
    />
  )
}

/** The note can be copied, because it often holds the buyer's game account. */
function OrderNoteBlock({note}: {note: string}) {
  // The dash replaces an empty note on the screen only. What gets copied is `note` itself, in both
  // places.
  return (
    <View gap={spacings.space4}>
      <LabelValueRow label="Catatan">
        <CopyControl type="fs14fw600Primary" value={note} message={NOTE_COPIED}>
          Salin Catatan
        </CopyControl>
      </LabelValueRow>
      <Pressable onPress={() => void copy(note, NOTE_COPIED)}>
        <Text type="fs14fw600White">{note || '-'}</Text>
      </Pressable>
    </View>
  )
}

/**
 * A component of its own, so that a tick redraws just the countdown and not the whole order line
 * with its buttons.
 */
function KilatCountdown({line}: {line: SellerOrderLineItem}) {
  // The notice below depends on a strict comparison with 0. With 1 second left it is still hidden,
  // at 0 it appears, and a missing value would not count as 0.
  const seconds = useCountdown(kilatEndOf(line))

  return (
    <View flex role="timer" alignItems="flex-end" gap={spacings.space4}>
      <MinutesAndSeconds seconds={seconds} valueType="fs24fw700Red" />
      {seconds === 0 && (
        <Text right type="fs12fw700Red">
          Pesanan ini melebihi jaminan 10 menit
        </Text>
      )}
    </View>
  )
}
