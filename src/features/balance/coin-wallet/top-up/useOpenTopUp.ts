/*
 * Decides what a press on the top-up button leads to. `open` takes the member's wallet, loading it
 * if none is held, and then goes to the form, shows a failure or raises the notice. The caller
 * gets the busy flag and the notice's props to draw.
 */
import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {aDashboardData} from '@/core/member/cells'
import {dashboardTask, heldOrLoaded} from '@/core/member/tasks'
import {pushRoute} from '@/core/navigation/openRoute'
import {showSnackbar} from '@/core/snackbar'

import {isTopUpOpen} from '../rules'

/** `open` opens the top-up, or shows `notice` while top-ups are closed. */
export function useOpenTopUp() {
  const navigation = useNavigation()
  const [isAsking, setAsking] = useState(false)
  const [showsNotice, setShowsNotice] = useState(false)
  const closeNotice = () => setShowsNotice(false)

  async function open() {
    // Presses made while the wallet is loading are dropped.
    if (isAsking) return
    setAsking(true)
    const wallet = await heldOrLoaded(aDashboardData, dashboardTask)
    setAsking(false)
    // Loading can outlast the visit. Without this check a form or a message would appear over
    // another screen.
    if (!navigation.isFocused()) return

    // A missing wallet is handled first, so a failed load is not reported as maintenance.
    if (!wallet) showSnackbar(GENERAL_FAILURE)
    else if (isTopUpOpen(wallet)) pushRoute('TopUp')
    else setShowsNotice(true)
  }

  // Props for `ModalConfirmation`, which the caller has to render.
  const notice = {
    visible: showsNotice,
    headerText: 'Mohon maaf untuk sementara DO ZEVI saat ini sedang maintenance',
    positiveText: 'OK',
    positivePress: closeNotice,
    onRequestClose: closeNotice,
  }
  return {open, loading: isAsking, notice}
}
