/*
 * Lays out one item of an order: its store and deadline, the product with the buyer's note, the
 * voucher codes and price, the service process, and the buttons. The order and item are passed
 * down unchanged to the parts that act on them. Two countdowns start from the same `kilatEndOf`,
 * one in `ItemDeadline` and one in `KilatCancelCountdown`, so the first can give way to the second
 * without shared state.
 */
import {useTranslator} from '@/core/i18n/translator'
import {AutoDeadlineChip} from '@/shared/order/page/AutoDeadlineChip'
import {ItemProduct} from '@/shared/order/page/ItemProduct'
import {isInstantItem, isKilatItem, kilatEndOf, quantityOf} from '@/shared/order/page/rules'
import {ServiceProcessBox} from '@/shared/order/page/ServiceProcessBox'
import {CornerBadge} from '@/shared/product/badges'
import {isKilatProduct} from '@/shared/product/productFacts'
import {useCountdown} from '@/ui/countdown/useCountdown'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {OrderItemActions} from '../actions/OrderItemActions'
import type {dataDetail} from '../transactionDetailApi'
import type {Purchase} from '../transactionDetailState'
import {KilatCancelCountdown} from './KilatCancelCountdown'
import {TransactionVoucherCodes} from './TransactionVoucherCodes'

export function OrderItemRow({order, item}: Purchase) {
  const translate = useTranslator()
  const badge = <CornerBadge isInstant={isInstantItem(item)} isKilat={isKilatProduct(item)} />

  // An empty or absent note shows as "-". A price text of "10.000" and a quantity of 2 give "Rp
  // 10.000 x 2", with the subtotal taken ready-made from the item. The countdown is handed over as
  // an element, and `ServiceProcessBox` decides where it goes.
  return (
    <View gap={spacings.space10} testID="orderItemTI">
      <View row alignItems="center" gap={spacings.space12}>
        <Text wrap type="fs16fw700White" numberOfLines={2}>
          {item.store_name}
        </Text>
        <ItemDeadline item={item} />
      </View>
      <ItemProduct item={item} badge={badge}>
        <Text type="fs12fw500DarkGrey" marginTop={spacings.space4}>
          {translate('label.notes')}
        </Text>
        <Text type="fs12fw500White">{item.note || '-'}</Text>
      </ItemProduct>
      <View row alignItems="center" gap={spacings.space12}>
        <TransactionVoucherCodes item={item} />
        <View flex>
          <Text right type="fs12fw500DarkGrey" numberOfLines={2}>
            {`Rp ${item.price_text} x ${quantityOf(item)}`}
          </Text>
          <Text right type="fs16fw700White">{`Rp ${item.subtotal_text}`}</Text>
        </View>
      </View>
      <ServiceProcessBox
        item={item}
        title={translate('label.service_process')}
        countdown={<KilatCancelCountdown order={order} item={item} />}
      />
      <OrderItemActions order={order} item={item} />
    </View>
  )
}

/**
 * Hidden during the ten minutes that the store has for a Proses Kilat item. `KilatCancelCountdown`
 * shows those.
 */
function ItemDeadline({item}: {item: dataDetail}) {
  // The hook has to run for all items, so one that is not Proses Kilat passes no end time instead
  // of skipping the call.
  const secondsLeft = useCountdown(isKilatItem(item) ? kilatEndOf(item) : undefined)

  // At 600 seconds nothing shows; at 0 the chip appears without a reload, since the countdown
  // renders this again.
  return secondsLeft > 0 ? null : <AutoDeadlineChip item={item} />
}
