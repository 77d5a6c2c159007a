/*
 * Wraps each registration step in the same page: header, step marks, the step itself and the
 * dialog for success. That dialog is not opened by a call; it appears when `sOwnsStore` turns
 * true. The same cell switches off the unload warning, which otherwise holds as soon as anything
 * is filled in.
 */
import {useEffect, type ReactNode} from 'react'

import {replaceRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'
import {Screen} from '@/ui/layout/Screen'
import {PageHeader} from '@/ui/navigation/PageHeader'

import {aStoreRegistration, keepRegistration, sOwnsStore} from '../storeRegistrationState'
import {RegisterStoreModal} from './RegisterStoreModal'
import {RegisterStoreStepIndicator} from './RegisterStoreStepIndicator'

export const STORE_OPENED = 'Selamat Anda berhasil membuka store!'

type Props = {
  /** Called by the header's arrow and by the back key, on every step. */
  onLeave: () => void
  children: ReactNode
}

/** The page around the three steps of registering a store. */
export function RegistrationFrame({onLeave, children}: Props) {
  const isOwner = useCellValue(sOwnsStore)
  // The dialog's button, the back key and a press outside it all end here, so it cannot just be
  // closed.
  const openDashboard = () => replaceRoute('My Store')
  // One truthy field is enough; empty strings and undefined do not count.
  const isBegun = Object.values(useCellValue(aStoreRegistration)).some(Boolean)
  useUnloadWarning(isBegun && !isOwner)
  // Passed as the effect itself, so it runs on mount, and a function it returns would run on
  // unmount.
  useEffect(keepRegistration, [])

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
