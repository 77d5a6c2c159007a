import {useEffect, useState} from 'react'

import type {ScreenProps} from '@/core/navigation/routes'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'

import {reloadBalances} from '../../outcome'
import {aPaymentConfirmationToUp} from '../coinWalletState'
import {TopUpPaymentResult} from './TopUpPaymentResult'

/** How to pay the top-up just ordered. Without one, as after a reload, the history takes its place. */
export function PaymentConfirmationTopUp({navigation}: ScreenProps<'PaymentConfirmationTopUp'>) {
  // Its own for good: another top-up, with a result of its own, may follow while this one waits.
  const [record] = useState(useCellValue(aPaymentConfirmationToUp))

  useEffect(() => () => resetCell(aPaymentConfirmationToUp), [])
  useEffect(() => {
    if (!record) navigation.popTo('Balance')
  }, [record, navigation])

  function checkPayment() {
    void reloadBalances()
    // Back to the history if that lies below, else to a new one in this screen's place.
    navigation.popTo('Balance')
  }

  return (
    <Screen edges={['bottom']}>
      {record && <TopUpPaymentResult record={record} onCheck={checkPayment} />}
    </Screen>
  )
}
