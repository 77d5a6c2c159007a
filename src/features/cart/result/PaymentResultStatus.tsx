/*
 * Draws the head of the payment result in one of two states, chosen by `link_type`. An open
 * payment gets a call to pay and a countdown, usually with the account to pay to, while a
 * completed one gets a picture and a success heading.
 */
import {StyleSheet} from 'react-native'

import {Copyable} from '@/shared/payment/result/Copyable'
import {PaymentAccount} from '@/shared/payment/result/PaymentAccount'
import {ACCOUNT_COPIED} from '@/shared/payment/texts'
import type {PaymentConfirmationRecord} from '@/shared/payment/types'
import {CounterTimer} from '@/ui/countdown/CounterTimer'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** The top of the page that opens after "Bayar". Without a `link_type`, the payment is complete. */
export function PaymentResultStatus({record}: {record: PaymentConfirmationRecord}) {
  const {link_type, va_number, expire_time} = record
  // A payment that is pushed to the phone leaves out the account, even if `va_number` is filled,
  // but keeps the countdown.
  const isPushed = link_type === 'pushtopay'

  return (
    <View style={styles.status}>
      {!link_type && <Image source={images.paymentNuCoinSuccess} style={styles.picture} />}
      <Text center role="heading" type="fs20fw700White">
        {link_type ? 'Yuk, selesaikan pembayaran!' : 'Pembayaran Berhasil!'}
      </Text>
      {link_type ? (
        <>
          {!isPushed && (
            <PaymentAccount
              accountNumber={va_number}
              linkType={link_type}
              drawNumber={drawNumber}
            />
          )}
          <View width={spacings.space200}>
            <CounterTimer endTime={expire_time} />
          </View>
        </>
      ) : null}
    </View>
  )
}

/**
 * Passed to `PaymentAccount` as its way to draw a number, which a press copies. Being a constant
 * below the component is fine, as it is read at render time, after the module has loaded.
 */
const drawNumber = (accountNumber: string) => (
  <Copyable
    value={accountNumber}
    message={ACCOUNT_COPIED}
    caption={<Text type="fs14fw600Primary">{' Copy'}</Text>}
  >
    <Text type="fs20fw700White">{accountNumber}</Text>
  </Copyable>
)

const styles = StyleSheet.create({
  status: {
    alignItems: 'center',
    gap: spacings.space12,
    padding: spacings.space20,
    paddingBottom: spacings.space6,
  },
  picture: {width: spacings.space200, height: spacings.space160},
})
