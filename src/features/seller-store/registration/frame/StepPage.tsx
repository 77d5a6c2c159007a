/*
 * Lays out a step as a form column above a row of buttons, and records in `aRegisterStoreStep`
 * which step is in front.
 */
import {useFocusEffect} from '@react-navigation/native'
import type {ReactNode} from 'react'

import {writeCell} from '@/core/state/cells'
import {FormColumn} from '@/ui/form/FormColumn'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {aRegisterStoreStep, type Step} from '../storeRegistrationState'

type Props = {step: Step; buttons: ReactNode; isSending?: boolean; children: ReactNode}

export function StepPage({step, buttons, isSending, children}: Props) {
  // Runs on focus, not just on mount, so returning to a step that is still mounted writes its
  // number again.
  useFocusEffect(() => writeCell(aRegisterStoreStep, step))

  return (
    <View flex>
      <FormColumn isSaving={isSending}>{children}</FormColumn>
      <View
        size="normal"
        row
        gap={spacings.space12}
        paddingHorizontal={spacings.space24}
        paddingVertical={spacings.space12}
      >
        {buttons}
      </View>
    </View>
  )
}
