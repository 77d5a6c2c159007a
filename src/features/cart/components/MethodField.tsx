/*
 * Labels and shows the payment method in a checkout, and leaves it to the parent what a press
 * does.
 */
import {SelectButton} from '@/shared/payment/methods/SelectButton'
import type {PaymentMethod} from '@/shared/payment/types'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  /**
   * Null until a method is chosen. The title, the icon and `isPayment` all depend on it, so the
   * prompt to choose appears together with the general payment icon.
   */
  method: PaymentMethod | null
  /** Shown under the method's name. */
  note?: string
  onPress: () => void
}

export function MethodField({method, note, onPress}: Props) {
  return (
    <View gap={spacings.space8}>
      <Text type="fs14fw600White">Metode Pembayaran</Text>
      <SelectButton
        title={method?.payment_method_name ?? 'Pilih Metode Pembayaran'}
        secondTitle={note}
        icon={method ? {uri: method.payment_method_image} : images.iconPaymentGreen}
        isPayment={method !== null}
        onPress={onPress}
      />
    </View>
  )
}
