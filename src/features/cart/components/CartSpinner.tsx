import {useCellValue} from '@/core/state/useCell'
import {PAYMENT_RUNNING} from '@/shared/payment/texts'
import {Empty} from '@/ui/feedback/Empty'
import {Spinner} from '@/ui/feedback/Spinner'
import {View} from '@/ui/View'

import {aIsCartBeingPaid} from '../state/cells'

/** Shown while the cart loads, and while it is being paid for. */
export function CartSpinner() {
  if (!useCellValue(aIsCartBeingPaid)) return <Spinner />

  return (
    <Empty text={PAYMENT_RUNNING}>
      <View>
        <Spinner />
      </View>
    </Empty>
  )
}
