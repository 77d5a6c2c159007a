/*
 * Provides the parts from which the payment result screens are put together: a scrolling card with
 * one button at its foot, a heading, a countdown and the block on where and how much to pay. The
 * parts share no state. `Countdown` and `WhatToPay` each read the same confirmation record, and
 * the screen decides on their order inside `ResultCard`.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {thousandSeparator} from '@/core/format/money'
import {Button} from '@/ui/buttons/Button'
import {CounterTimer} from '@/ui/countdown/CounterTimer'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {MethodLogo} from '../methods/MethodLogo'
import {wholeNumber} from '../rules'
import type {PaymentConfirmationRecord} from '../types'
import {Copyable} from './Copyable'
import {PaymentAccount} from './PaymentAccount'

type OfRecord = {record: PaymentConfirmationRecord}
/**
 * `action` is spread onto the button, so its field names have to match the props of `Button`.
 */
type CardProps = {action: {text: string; onPress: () => void}; children: ReactNode}

export function ResultCard({action, children}: CardProps) {
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.card}>
        {children}
        <Button preset="button48activeBig" {...action} style={styles.button} />
      </View>
    </ScrollView>
  )
}

export function ResultHeading({text}: {text: string}) {
  return (
    <Text center type="fs16fw500DarkGrey" marginTop={spacings.space12}>
      {text}
    </Text>
  )
}

/**
 * A record without an expiry time gets no countdown, and its title is left out as well.
 */
export function Countdown({record, title}: OfRecord & {title?: string}) {
  if (!record.expire_time) return null

  return (
    <View width={spacings.space200} gap={spacings.space8} marginBottom={spacings.space8}>
      {title ? (
        <Text center type="fs16fw500DarkGrey">
          {title}
        </Text>
      ) : null}
      <CounterTimer endTime={record.expire_time} />
    </View>
  )
}

/** Tells where and how much to pay or, after the payment, how it was paid. */
export function WhatToPay({record, copiedText}: OfRecord & {copiedText: string}) {
  // The account number alone chooses between the two wordings; no payment status is consulted.
  // `PaymentAccount` follows the same field, so it draws nothing under the wording for a finished
  // payment. The total is shown as a whole number with separators, but it is copied as the text in
  // the record.
  const isWaiting = record.va_number !== ''

  return (
    <>
      <ResultHeading
        text={
          isWaiting
            ? 'Silakan lakukan pembayaran ke:'
            : 'Pembayaran telah selesai dilakukan menggunakan: '
        }
      />
      <View size="normal" row alignItems="center" gap={spacings.space12} maxWidth="100%">
        {record.bank_image ? (
          <MethodLogo source={{uri: record.bank_image}} size={spacings.space48} />
        ) : null}
        <Text type="fs18fw700White" style={styles.method}>
          {record.bank_name}
        </Text>
      </View>
      <PaymentAccount accountNumber={record.va_number} linkType={record.link_type} />

      <ResultHeading text={isWaiting ? 'Jumlah Transfer' : 'Sebesar'} />
      <Copyable value={record.total === '0' ? '' : record.total} message={copiedText}>
        <Text type="fs24fw700White">
          <Text type="fs24fw700Primary">{'Rp '}</Text>
          {`${thousandSeparator(wholeNumber(record.total))},-`}
        </Text>
      </Copyable>
    </>
  )
}

/**
 * `method` may shrink, so a long bank name wraps beside the logo instead of running out of the
 * card.
 */
const styles = StyleSheet.create({
  content: {padding: spacings.space16},
  card: {
    alignItems: 'center',
    padding: spacings.space16,
    borderRadius: radius.round12,
    backgroundColor: colors.backgroundProduct,
  },
  method: {flexShrink: 1},
  button: {alignSelf: 'stretch', marginTop: spacings.space16},
})
