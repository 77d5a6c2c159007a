/*
 * Puts together the top-up form: the amount, the summary, the payment method and the pay button.
 * The fields share one draft cell and pass nothing to each other. The payment road is created
 * here, because it both locks the fields while paying and drives the button.
 */
import {useEffect} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {resetCell} from '@/core/state/cells'
import {LockedFields} from '@/ui/form/LockedFields'
import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'

import {aTopUpDraft} from '../coinWalletState'
import {TopUpNominalInput} from './TopUpNominalInput'
import {TopUpPayButton} from './TopUpPayButton'
import {TopUpPaymentMethodPicker} from './TopUpPaymentMethodPicker'
import {TopUpSummary} from './TopUpSummary'
import {useTopUpRoad} from './useTopUpRoad'

export function TopUp() {
  const road = useTopUpRoad()
  // Empties the draft on leaving, so the next visit starts without an amount or method.
  useEffect(() => () => resetCell(aTopUpDraft), [])

  return (
    <Screen edges={['bottom']}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <LockedFields when={road.isPaying} style={styles.content}>
          <TopUpNominalInput />
          <TopUpSummary />
          <TopUpPaymentMethodPicker />
        </LockedFields>
      </ScrollView>
      <TopUpPayButton road={road} />
    </Screen>
  )
}

const styles = StyleSheet.create({content: {gap: spacings.space20, padding: spacings.space16}})
