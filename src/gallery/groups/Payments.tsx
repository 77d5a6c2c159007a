/*
 * Puts together the amounts, the choice of method, the pay bar and the payment's sheets around one
 * `usePaymentRoad`. Choosing a method stores it here, and the road reads it from there; the pay
 * bar starts the road and shows its progress, and `PaymentSteps` draws the step it is at. One
 * piece of state says which of the two other sheets is open.
 */
import {useState} from 'react'

import {delay} from '@/core/timing'
import {PaymentMethodSheet} from '@/shared/payment/methods/PaymentMethodSheet'
import {SelectButton} from '@/shared/payment/methods/SelectButton'
import {NoticeSheet} from '@/shared/payment/NoticeSheet'
import {PayBar} from '@/shared/payment/road/PayBar'
import {PaymentSteps} from '@/shared/payment/road/PaymentSteps'
import {usePaymentRoad} from '@/shared/payment/road/usePaymentRoad'
import {AmountRow} from '@/shared/payment/summary/AmountRow'
import {PaymentSeparator} from '@/shared/payment/summary/PaymentSeparator'
import {PhoneCreditNote} from '@/shared/payment/summary/PhoneCreditNote'
import {PAYMENT_FAILED} from '@/shared/payment/texts'
import {paymentListShape, type ChosenMethod} from '@/shared/payment/types'
import {images} from '@/ui/theme/images'

import {Specimen, Specimens} from '../Specimen'

/**
 * The sum of the rows shown under 'Amounts': 150,000 minus 5,000 promo, no admin fee, plus 2,000
 * service makes 147,000. Nothing calculates it, so changing a row means changing this too.
 */
const AMOUNT = 147_000
const REFUSAL_AFTER_MS = 3000

/**
 * Builds a category in the form of the server's list, using names as ids, so names must be unique.
 * `others` is spread last and therefore wins: 'Do Zevi' replaces the fee of 2500 with 0, while
 * 'OVO' keeps it.
 */
const group = (name: string, methods: [name: string, others?: object][]) => ({
  payment_method_category_id: name,
  payment_method_category_name: name,
  payment_method_detail: methods.map(([method, others]) => ({
    payment_method_id: method,
    payment_method_name: method,
    payment_fee: 2500,
    payment_fee_text: '2.500',
    ...others,
  })),
})

/**
 * Goes through the same shape reader that defines the payment list, so the sheet gets data of the
 * type it expects. The result can be missing, which is why the sheet falls back to an empty list.
 */
const METHODS = paymentListShape.read([
  group('Saldo', [['Do Zevi', {payment_fee: 0}]]),
  group('E-Wallet', [['OVO'], ['Dompet dengan nama yang amat sangat panjang']]),
  group('Pulsa', [['Sinyal', {payment_method_code: 'airtime', cashback: 1500}]]),
  group('Paylater', [['Cicil'], ['Nanti', {payment_method_status: 'Gangguan'}]]),
])

/**
 * Shows every step of a payment. Nothing is sent: after a moment, the payment always ends as
 * refused.
 */
export function Payments() {
  const [method, setMethod] = useState<ChosenMethod | null>(null)
  // Holding a single name means that the two sheets can't be open together; undefined means
  // neither is.
  const [sheet, setSheet] = useState<'methods' | 'information'>()
  const close = () => setSheet(undefined)
  const inform = () => setSheet('information')
  const road = usePaymentRoad({
    method,
    amountDue: AMOUNT,
    confirmation: 'beforeBalanceCheck',
    noMethodText: 'Silakan pilih metode pembayaran',
    failureText: PAYMENT_FAILED,
    // The promise resolves with a false status instead of rejecting, because a refusal is an
    // answer from the server and not a lost connection.
    send: () => delay(REFUSAL_AFTER_MS).then(() => ({status: false})),
    // Both callbacks can stay empty because `send` yields no successful or unknown outcome here.
    onPaid: () => {},
    onUnknown: () => {},
    resultRoute: () => ({name: 'PaymentConfirmation', params: undefined}),
  })

  return (
    <Specimens>
      <Specimen title="Amounts">
        <AmountRow title="Subtotal Produk (1)" value={150_000} />
        <AmountRow isNegative isPrimary title="Promo" currency="Rp" value={5000} />
        <AmountRow title="Biaya Admin" currency="" value="Gratis" onPressInfo={inform} />
        <AmountRow title="Fitur Layanan" value={2000} oldPrice={5000} onPressInfo={inform} />
        <PaymentSeparator />
        <AmountRow size="total" title="Total" value={AMOUNT} />
      </Specimen>
      <Specimen title="Choose and pay">
        <SelectButton
          title={method?.payment_method_name ?? 'Pilih Metode Pembayaran'}
          icon={method ? {uri: method.payment_method_image} : images.iconPaymentGreen}
          isPayment={method !== null}
          onPress={() => setSheet('methods')}
        />
        <PayBar label="Total" amount={AMOUNT} loading={road.isPaying} onPay={road.start} />
      </Specimen>
      <PaymentMethodSheet
        visible={sheet === 'methods'}
        paymentCategorys={METHODS ?? []}
        amountDue={AMOUNT}
        onChoose={setMethod}
        onClose={close}
      />
      <NoticeSheet
        visible={sheet === 'information'}
        title="Informasi"
        text={<PhoneCreditNote />}
        onClose={close}
      />
      <PaymentSteps road={road} />
    </Specimens>
  )
}
