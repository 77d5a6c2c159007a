/*
 * Draws the old look's wallet section: the wallet row, a withdrawal row and a top-up row. Presses
 * on the coins, withdrawal and top-up go through one gate, which fetches a missing profile and
 * then opens the target, the PIN activation or an error snackbar. A finished activation shows a
 * notice, and closing that notice reloads profile and wallet.
 */
import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'

import {SHORT_FAILURE} from '@/core/api/envelope'
import {aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {DoGetDashboard, DoGetProfile, DoGetProfileToken} from '@/core/member/tasks'
import {pushRoute} from '@/core/navigation/openRoute'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {useOpenTopUp} from '@/features/balance/coin-wallet/top-up/useOpenTopUp'
import {PinActivatedNotice} from '@/shared/pin/PinActivatedNotice'
import {PinActivationModal} from '@/shared/pin/PinActivationModal'
import {usePinActivation} from '@/shared/pin/usePinActivation'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'

import {WalletRow} from '../WalletRow'
import {Block, BlockRow} from './parts'

export function WalletBlocks() {
  const navigation = useNavigation()
  const missingProfile = DoGetProfileToken()
  const profile = DoGetProfile()
  const wallet = DoGetDashboard()
  const topUp = useOpenTopUp()
  // Set by the activation callback below and cleared when the notice is closed, so the notice
  // outlives the activation sheet.
  const [isCongratulating, setCongratulating] = useState(false)
  const activation = usePinActivation(() => setCongratulating(true))

  async function enter(open: () => void) {
    // A second press during the fetch is dropped, otherwise both presses would go on to open
    // something.
    if (missingProfile.loading) return
    // Until the profile has loaded, nobody knows whether the member has a PIN.
    if (!readCell(aProfileData)) await missingProfile.execute()
    // The fetch may take a while. If the member has left the page by then, neither a route nor a
    // sheet nor an error should pop up elsewhere.
    if (!navigation.isFocused()) return

    // Read again after the await, since the cell may have been filled in the meantime. Still empty
    // means the fetch brought no profile.
    const known = readCell(aProfileData)
    if (!known) showSnackbar(SHORT_FAILURE)
    else if (hasPin(known)) open()
    else activation.open()
  }

  function endCongratulation() {
    void profile.execute()
    void wallet.execute()
    setCongratulating(false)
  }

  return (
    <>
      <Block>
        <WalletRow
          pointLabel={<Text type="fs14fw500DarkGrey">Di Vevir</Text>}
          onActivate={activation.open}
          onCoinPress={() => enter(() => pushRoute('Balance'))}
        />
        <PinActivationModal {...activation.sheet} />
        <PinActivatedNotice
          visible={isCongratulating}
          text="Aktivasi Do Zevi Anda Berhasil."
          onClose={endCongratulation}
        />
        <ModalConfirmation {...topUp.notice} />
      </Block>
      <Block>
        <BlockRow
          icon="iconWalletOpen"
          title="Tarik Saldo"
          onPress={() => enter(() => pushRoute('Withdrawal'))}
        />
      </Block>
      <Block>
        <BlockRow icon="iconCircleArrowUp" title="Top Up Saldo" onPress={() => enter(topUp.open)} />
      </Block>
    </>
  )
}
