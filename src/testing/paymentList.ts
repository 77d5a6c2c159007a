import {methodsOf} from '@/shared/payment/rules'
import {paymentListShape, type PaymentMethod} from '@/shared/payment/types'

type SentMethod = Partial<Record<keyof PaymentMethod, string | number>>

/** A payment list as it comes from the server, with the methods of each named group. */
export const paymentList = (groups: Record<string, SentMethod[]>) =>
  paymentListShape.read(
    Object.entries(groups).map(([name, methods], index) => ({
      payment_method_category_id: index + 1,
      payment_method_category_name: name,
      payment_method_detail: methods.map(method => ({payment_method_id: 7, ...method})),
    })),
  ) ?? []

export function chosenMethod(method: SentMethod, group = 'Lainnya') {
  const [chosen] = paymentList({[group]: [method]}).flatMap(methodsOf)
  if (!chosen) throw new Error('That is no payment method')
  return chosen
}
