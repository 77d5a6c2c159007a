import {useEffect, type ReactNode} from 'react'

import {replaceRoute} from '@/core/navigation/openRoute'
import {resetCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {Screen} from '@/ui/layout/Screen'
import {PageHeader} from '@/ui/navigation/PageHeader'

import {aStoreRegistration, sOwnsStore} from '../storeRegistrationState'
import {RegisterStoreModal} from './RegisterStoreModal'
import {RegisterStoreStepIndicator} from './RegisterStoreStepIndicator'

export const STORE_OPENED = 'Selamat Anda berhasil membuka store!'

type Props = {
  /** The arrow or the back key, on whichever step. */
  onLeave: () => void
  children: ReactNode
}

/**
 * What stays around the three steps. Leaving it forgets what they have collected. An owner has
 * nothing to do here, however the store came to be: the frame gives way to the dashboard.
 */
export function RegistrationFrame({onLeave, children}: Props) {
  const isOwner = useCellValue(sOwnsStore)
  const openDashboard = () => replaceRoute('My Store')
  useEffect(() => () => resetCell(aStoreRegistration), [])

  return (
    <Screen>
      <PageHeader title="Verifikasi" onBack={onLeave} />
      <RegisterStoreStepIndicator />
      {children}
      <RegisterStoreModal
        visible={isOwner}
        toggleModal={openDashboard}
        image="iconBagActive"
        message={STORE_OPENED}
        buttonText="Store Saya"
        button={openDashboard}
      />
    </Screen>
  )
}
