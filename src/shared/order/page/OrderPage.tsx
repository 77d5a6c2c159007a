import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import type {Fetched} from '@/core/query/useFetched'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {spacings} from '@/ui/theme/metrics'

type Props<Order> = {order: Fetched<Order>; children: (order: Order) => ReactNode}

export function OrderPage<Order>({order, children}: Props<Order>) {
  if (order.status === 'loading') return <Spinner />
  if (!order.data) return <LoadFailure text={order.message} onRetry={order.reload} />

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      // Lets the first press in an item's sheet work while the keyboard is open.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.cards}
    >
      {children(order.data)}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  // `paddingBottom` lets the reader scroll the last line above a floating button.
  cards: {
    gap: spacings.space12,
    paddingHorizontal: spacings.space16,
    paddingTop: spacings.space4,
    paddingBottom: spacings.space125,
  },
})
