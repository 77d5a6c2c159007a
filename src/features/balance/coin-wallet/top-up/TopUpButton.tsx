import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'

import {aDashboardData} from '@/core/member/cells'
import {DoGetDashboard} from '@/core/member/tasks'
import {pushRoute} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'
import {Button} from '@/ui/buttons/Button'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {isTopUpOpen} from '../rules'

/** Opens the top-up, unless the server has closed it. */
export function TopUpButton() {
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

  return (
    <>
      <Button preset="button35borderWhite" text="Top Up" loading={wallet.loading} onPress={open} />
      <ModalConfirmation
        visible={showsNotice}
        headerText="Mohon maaf untuk sementara DO ZEVI saat ini sedang maintenance"
        positiveText="OK"
        positivePress={closeNotice}
        onRequestClose={closeNotice}
      />
    </>
  )
}
