import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import type {Fetched} from '@/core/query/useFetched'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {spacings} from '@/ui/theme/metrics'

type Props<Order> = {order: Fetched<Order>; children: (order: Order) => ReactNode}

/** The cards of an order, once there is one. A reload leaves them, and any open sheet, in place. */
export function OrderPage<Order>({order, children}: Props<Order>) {
  if (order.status === 'loading') return <Spinner />
  if (!order.data) return <LoadFailure text={order.message} onRetry={order.reload} />

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      // The sheets of its items lie inside it: their buttons must work above a keyboard.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.cards}
    >
      {children(order.data)}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  // The last line can be scrolled clear of a floating button.
  cards: {
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingTop: spacings.space4,
    paddingBottom: spacings.space125,
  },
})
