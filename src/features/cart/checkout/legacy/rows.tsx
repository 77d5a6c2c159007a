/*
 * Supplies the rows for product lines, admin fee, service fee and cashback in the older checkout.
 * They all end in `SingleDetail`, which sets one default on the shared `AmountRow`. Rows with
 * something to explain pass through `ExplainedDetail` first, which adds a press on the info icon
 * and the modal that it opens. The data comes in as props, apart from the remote switch for the
 * service fee.
 */
import {useState, type ReactNode} from 'react'

import {thousandSeparator} from '@/core/format/money'
import {useSwitch} from '@/core/remoteConfig/values'
import {featureFeeNote, isPhoneCredit, struckFeatureFee} from '@/shared/payment/rules'
import {AmountRow, type AmountRowProps} from '@/shared/payment/summary/AmountRow'
import {PaymentSeparator} from '@/shared/payment/summary/PaymentSeparator'
import {PhoneCreditNote} from '@/shared/payment/summary/PhoneCreditNote'
import type {FeatureFee, PaymentMethod} from '@/shared/payment/types'
import {ServiceBadge} from '@/shared/product/badges'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {badgeOf} from '../../state/rules'
import type {CartProductRecord} from '../../state/types'

/** A row of the price summary in the older checkout. */
export function SingleDetail(props: AmountRowProps) {
  // The spread comes after `titleLines`, so a caller can still pass another number of lines.
  return <AmountRow titleLines={1} {...props} />
}

export function LineRow({line}: {line: CartProductRecord}) {
  // With a quantity of 2 the value is this price followed by ` x 2`. With 0 or no quantity it is
  // the price alone.
  const price = thousandSeparator(line.product_price_text)

  return (
    <SingleDetail
      title={line.product_name}
      value={line.product_qty ? `${price} x ${line.product_qty}` : price}
    >
      <ServiceBadge {...badgeOf(line)} />
    </SingleDetail>
  )
}

export function AdminFeeRow({method, adminFee}: {method: PaymentMethod | null; adminFee: number}) {
  const row = {title: `Biaya Admin ${method?.payment_method_name ?? ''}`, value: adminFee}
  if (!isPhoneCredit(method)) return <SingleDetail {...row} />
  return <ExplainedDetail {...row} explanation={<PhoneCreditNote />} />
}

type FeeProps = {lines: CartProductRecord[]; fee: FeatureFee}

/**
 * The service fee for Instant and Proses Kilat products. A fee that is charged shows even while the
 * switch `INSTANT_FILTER` is off.
 */
export function CheckoutFeatureFeeRow({lines, fee}: FeeProps) {
  const isOffered = useSwitch('INSTANT_FILTER')
  // The first flag must be the string `1`, while the second goes through `Number`, so that both 1
  // and `1` count.
  const note = featureFeeNote(
    lines.some(line => line.status_product_instant === '1'),
    lines.some(line => Number(line.status_product_tenmin) === 1),
  )
  const title = 'Fitur Layanan'
  // Comes before the check of the switch, because an amount that is charged must not be hidden.
  // The note only decides whether the row can be explained.
  if (fee.featureFee > 0) {
    const row = {title, value: fee.featureFee, oldPrice: struckFeatureFee(fee)}
    return note ? <ExplainedDetail {...row} heading={note} /> : <SingleDetail {...row} />
  }
  // From here on nothing is charged, so the row merely tells that the service is free. With the
  // switch on and a note it reads `Gratis`; if either is absent there is no row.
  if (!isOffered || !note) return null
  return <ExplainedDetail title={title} currency="" value="Gratis" heading={note} />
}

export function CheckoutCashbackRow({method}: {method: PaymentMethod | null}) {
  if (!method || !isPhoneCredit(method)) return null

  return (
    <>
      <SingleDetail title="Potensi Cashback" value={method.cashback} />
      <PaymentSeparator />
    </>
  )
}

type ExplainedProps = AmountRowProps & {heading?: string; explanation?: ReactNode}

/**
 * Takes out the two texts for the modal, so that only the props of an amount row are passed on.
 * Every row keeps its own open state.
 */
function ExplainedDetail({heading, explanation, ...row}: ExplainedProps) {
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)

  return (
    <>
      <SingleDetail {...row} onPressInfo={() => setOpen(true)} />
      <ModalConfirmation
        visible={isOpen}
        onRequestClose={close}
        headerText={heading}
        textDesc={explanation}
        negativeText="OK"
        negativePress={close}
      />
    </>
  )
}
