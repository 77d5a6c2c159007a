/*
 * Draws the payment part of an order's page: the method's logo and name, the order's number with a
 * copy control, and the time of the order. A rule outside the card decides from the order whether
 * the block for paying is added between them. The card keeps no state, so a reloaded order is
 * enough to change what it shows.
 */
import {StyleSheet} from 'react-native'

import {useTranslator} from '@/core/i18n/translator'
import {CopyControl} from '@/shared/order/page/CopyControl'
import {Divider, LabelValueRow, OrderSection} from '@/shared/order/page/OrderSection'
import {PaymentAccount} from '@/shared/payment/result/PaymentAccount'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {showsPaymentBlock} from './rules'
import type {detailTransaction} from './transactionDetailApi'

type Props = {order: detailTransaction}

/** How the order is paid. While it waits for payment, the buyer can pay here. */
export function PaymentInfoCard({order}: Props) {
  const translate = useTranslator()
  const idLabel = translate('transaction_detail.order_id')

  // An absent logo gives null. With `&&`, an empty address would itself become a child of the row,
  // and React Native expects strings inside a Text.
  return (
    <OrderSection>
      <View row alignItems="center" gap={spacings.space12}>
        {order.payment_method_image ? (
          <Image source={{uri: order.payment_method_image}} style={styles.logo} />
        ) : null}
        <Text wrap type="fs16fw700White">
          {order.bank_name}
        </Text>
      </View>
      <Divider />
      {showsPaymentBlock(order) && <PaymentLinkBlock order={order} />}
      <LabelValueRow label={idLabel}>
        <CopyControl
          value={order.id_pesanan}
          message={`${idLabel} ${translate('validation.copied')}!`}
        >
          {order.id_pesanan}
        </CopyControl>
      </LabelValueRow>
      <LabelValueRow label={translate('label.transaction_time')}>
        {order.tanggal_pesanan}
      </LabelValueRow>
    </OrderSection>
  )
}

/**
 * Rendered only if `showsPaymentBlock` accepts the order, so it doesn't check that again.
 */
function PaymentLinkBlock({order}: Props) {
  const translate = useTranslator()
  // Lower-cased because it ends a sentence here: "Copied" becomes "Link copied!".
  const copied = translate('validation.copied').toLocaleLowerCase()

  // `PaymentAccount` gets its words and the row for the number from here. `drawNumber` works with
  // the number it is handed, so the text shown and the text copied are the same.
  return (
    <PaymentAccount
      accountNumber={order.bank_account}
      linkType={order.link_type}
      words={{
        pay: translate('button.pay'),
        noApp: translate('validation.no_app'),
        linkCopied: `Link ${copied}!`,
        enlarge: translate('label.click_qr'),
      }}
      drawNumber={number => (
        <LabelValueRow label="Virtual Number">
          <CopyControl value={number} message={`${translate('label.bank_account')} ${copied}!`}>
            {number}
          </CopyControl>
        </LabelValueRow>
      )}
    />
  )
}

const styles = StyleSheet.create({logo: {width: spacings.space40, height: spacings.space40}})
