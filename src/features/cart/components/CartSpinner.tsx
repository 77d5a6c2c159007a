import {useCellValue} from '@/core/state/useCell'
import {PAYMENT_RUNNING} from '@/shared/payment/texts'
import {Empty} from '@/ui/feedback/Empty'
import {Spinner} from '@/ui/feedback/Spinner'
import {View} from '@/ui/View'

import {aIsCartBeingPaid} from '../state/cells'

/** The cart can't be read or changed while it is being paid for, which may take two minutes. */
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
