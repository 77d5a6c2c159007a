import {useEffect} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {Screen} from '@/ui/layout/Screen'
import {spacings} from '@/ui/theme/metrics'

import {clearTopUpForm} from '../coinWalletState'
import {TopUpNominalInput} from './TopUpNominalInput'
import {TopUpPayButton} from './TopUpPayButton'
import {TopUpPaymentMethodPicker} from './TopUpPaymentMethodPicker'
import {TopUpSummary} from './TopUpSummary'

/** An amount of the member's own choice, and a way to pay it. */
export function TopUp() {
  useEffect(() => clearTopUpForm, [])

  return (
    <Screen edges={['bottom']}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TopUpNominalInput />
        <TopUpSummary />
        <TopUpPaymentMethodPicker />
      </ScrollView>
      <TopUpPayButton />
    </Screen>
  )
}

const styles = StyleSheet.create({content: {gap: spacings.space20, padding: spacings.space16}})
