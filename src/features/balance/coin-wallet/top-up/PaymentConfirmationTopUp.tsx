import {useEffect, useState} from 'react'

import type {ScreenProps} from '@/core/navigation/routes'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'

import {reloadBalances} from '../../outcome'
import {aPaymentConfirmationToUp} from '../coinWalletState'
import {TopUpPaymentResult} from './TopUpPaymentResult'

/** Shows how to pay the top-up that was just ordered. */
export function PaymentConfirmationTopUp({navigation}: ScreenProps<'PaymentConfirmationTopUp'>) {
  // The first value is kept, since another top-up may change the cell while this screen is still
  // open.
  const [record] = useState(useCellValue(aPaymentConfirmationToUp))

  useEffect(() => () => resetCell(aPaymentConfirmationToUp), [])
  useEffect(() => {
    // A reload of the browser loses the top-up's record, so that there is nothing to show.
    if (!record) navigation.popTo('Balance')
  }, [record, navigation])

  function checkPayment() {
    void reloadBalances()
    // Goes back to the balance history. If that is not open below, it replaces this screen.
    navigation.popTo('Balance')
  }

  return (
    <Screen edges={['bottom']}>
      {record && <TopUpPaymentResult record={record} onCheck={checkPayment} />}
    </Screen>
  )
}
