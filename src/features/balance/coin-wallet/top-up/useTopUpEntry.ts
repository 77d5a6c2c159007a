import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'

import {aDashboardData} from '@/core/member/cells'
import {DoGetDashboard} from '@/core/member/tasks'
import {pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'

import {isTopUpOpen} from '../rules'

/** Opens the top-up, or says that it is closed: `<ModalConfirmation {...topUp.notice} />`. */
export function useTopUpEntry() {
  const navigation = useNavigation()
  const wallet = DoGetDashboard()
  const [showsNotice, setShowsNotice] = useState(false)
  const closeNotice = () => setShowsNotice(false)

  async function open() {
    if (wallet.loading) return
    // A summary that has not come yet does not say that the top-up is closed.
    if (!readCell(aDashboardData)) await wallet.execute()
    if (!navigation.isFocused()) return

    if (isTopUpOpen(readCell(aDashboardData))) pushRoute('TopUp')
    else setShowsNotice(true)
  }

  const notice = {
    visible: showsNotice,
    headerText: 'Mohon maaf untuk sementara DO ZEVI saat ini sedang maintenance',
    positiveText: 'OK',
    positivePress: closeNotice,
    onRequestClose: closeNotice,
  }
  return {open, loading: wallet.loading, notice}
}
