import {useEffect, type ReactNode} from 'react'

import {resetCell} from '@/core/state/cells'
import {Screen} from '@/ui/layout/Screen'
import {PageHeader} from '@/ui/navigation/PageHeader'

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
      <PageHeader title="Verifikasi" onBack={onLeave} />
      <RegisterStoreStepIndicator />
      {children}
    </Screen>
  )
}
