/*
 * Lists the payment methods under the names of their categories. Categories without methods are
 * dropped first, then each remaining one gets a heading and a row per method. The props of
 * `MethodChoice` pass through both components untouched, so what a press does is decided by the
 * parent.
 */
import {Fragment} from 'react'

import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {methodsOf} from '../rules'
import {PaymentSeparator} from '../summary/PaymentSeparator'
import type {PaymentCategory} from '../types'
import {PaymentMethodRow, type MethodChoice} from './PaymentMethodRow'

export type PaymentCategorysProps = MethodChoice & {paymentCategorys: PaymentCategory[]}

export function PaymentCategorys({paymentCategorys, ...choice}: PaymentCategorysProps) {
  // Without this filter, an empty category would leave a heading with nothing under it.
  const groups = paymentCategorys.filter(group => group.payment_method_detail.length > 0)

  return (
    <View gap={spacings.space12}>
      {groups.map(group => (
        <PaymentCategoryGroup key={group.payment_method_category_id} group={group} {...choice} />
      ))}
    </View>
  )
}

function PaymentCategoryGroup({group, ...choice}: MethodChoice & {group: PaymentCategory}) {
  return (
    <View>
      <Text role="heading" type="fs14fw600DarkGrey" paddingVertical={spacings.space4}>
        {group.payment_method_category_name}
      </Text>
      {methodsOf(group).map(method => (
        <Fragment key={method.payment_method_id}>
          <PaymentMethodRow method={method} {...choice} />
          <PaymentSeparator />
        </Fragment>
      ))}
    </View>
  )
}
