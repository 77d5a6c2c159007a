import {useEffect, type ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {resetCell} from '@/core/state/cells'
import {Screen} from '@/ui/layout/Screen'
import {HeaderBackButton} from '@/ui/navigation/HeaderBackButton'
import {HeaderTitle} from '@/ui/navigation/HeaderTitle'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aStoreRegistration} from '../storeRegistrationState'
import {RegisterStoreStepIndicator} from './RegisterStoreStepIndicator'

type Props = {
  /** The arrow or the back key, on whichever step. */
  onLeave: () => void
  children: ReactNode
}

/** What stays around the three steps. Leaving it forgets what they have collected. */
export function RegistrationFrame({onLeave, children}: Props) {
  useEffect(() => () => resetCell(aStoreRegistration), [])

  return (
    <Screen>
      <View size="plain" style={styles.header}>
        <HeaderTitle>Verifikasi</HeaderTitle>
        <View size="plain" style={styles.arrow}>
          <HeaderBackButton onPress={onLeave} />
        </View>
      </View>
      <RegisterStoreStepIndicator />
      {children}
    </Screen>
  )
}

const styles = StyleSheet.create({
  header: {height: spacings.space56, alignItems: 'center', justifyContent: 'center'},
  arrow: {position: 'absolute', left: spacings.space16},
})
