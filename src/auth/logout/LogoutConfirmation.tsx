/*
 * Asks before logging out. "Ya" is the negative button and logs out; "Batal" is the positive one
 * and just closes.
 */
import {resetRoot} from '@/core/navigation/openRoute'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {DoLogout} from './logout'

type Props = {visible: boolean; onClose: () => void}

export function LogoutConfirmation({visible, onClose}: Props) {
  const logout = DoLogout()

  function logOut() {
    // Not awaited, so the member leaves for the signed-out screens without waiting for the
    // network.
    void logout.execute()
    resetRoot('BeforeAuthStack')
  }

  return (
    <ModalConfirmation
      isReverse
      visible={visible}
      onRequestClose={onClose}
      headerText="Apakah kamu yakin?"
      negativeText="Ya"
      negativePress={logOut}
      negativeLoading={logout.loading}
      positiveText="Batal"
      positivePress={onClose}
    />
  )
}
