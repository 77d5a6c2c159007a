/*
 * Shows balance and points in the revamped look and lets the member activate a PIN. The card loads
 * the profile when it mounts and owns the activation sheet and its success notice. The action
 * tiles watch the shared profile cell on their own, so they appear once a profile with a PIN is
 * there, with no state passed down from the card.
 */
import {useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aProfileData} from '@/core/member/cells'
import {hasPin} from '@/core/member/rules'
import {DoGetProfile} from '@/core/member/tasks'
import {openRoute} from '@/core/navigation/openRoute'
import {useCellValue} from '@/core/state/useCell'
import {useOpenTopUp} from '@/features/balance/coin-wallet/top-up/useOpenTopUp'
import {PinActivatedNotice} from '@/shared/pin/PinActivatedNotice'
import {PinActivationModal} from '@/shared/pin/PinActivationModal'
import {usePinActivation} from '@/shared/pin/usePinActivation'
import {MenuSection} from '@/ui/menu/MenuSection'
import {MenuTile} from '@/ui/menu/MenuTile'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {WalletRow} from '../WalletRow'
import {ExplainedLabel, TileIcon, TileRow} from './parts'

const ABOUT_POINTS =
  'Saldo Nu Poin akan kamu dapatkan melalui cashback pembayaran pulsa dan belanja menggunakan promo cashback di marketplace Nuvexa. Nu Poin bisa digunakan untuk pembayaran belanja dan tidak bisa di withdraw.'

/**
 * The balance and the points. The buttons for withdrawal, top-up and history appear once the member
 * has a PIN.
 */
export function BalanceCard() {
  const profile = DoGetProfile()
  const [isCongratulating, setCongratulating] = useState(false)
  // The callback shows the notice, which then stays until the member closes it.
  const activation = usePinActivation(() => setCongratulating(true))

  // The member may have created the PIN on another device, so the profile is loaded each time.
  useMountEffect(() => profile.execute())

  return (
    <MenuSection title="Saldo">
      <View paddingVertical={spacings.space8}>
        <WalletRow
          pointLabel={<ExplainedLabel title="Nu Poin" explanation={ABOUT_POINTS} />}
          onActivate={activation.open}
        />
      </View>
      <WalletActions />
      <PinActivationModal {...activation.sheet} />
      <PinActivatedNotice visible={isCongratulating} onClose={() => setCongratulating(false)} />
    </MenuSection>
  )
}

/**
 * Being a component of its own, it can return nothing while the rest of the card stays visible.
 */
function WalletActions() {
  // Both hooks have to run before the early return below, because React needs the same hooks in
  // the same order on every render.
  const topUp = useOpenTopUp()
  if (!hasPin(useCellValue(aProfileData))) return null

  // The confirmation that belongs to the top-up is rendered next to the tiles, so it exists just
  // when the button that may need it does.
  return (
    <>
      <TileRow>
        <MenuTile
          title="Withdrawal"
          iconCustom={<TileIcon name="iconWalletOpen" />}
          onPress={() => openRoute('Withdrawal')}
        />
        <MenuTile
          title="TopUp"
          iconCustom={<TileIcon name="iconCircleArrowUp" />}
          onPress={topUp.open}
        />
        <MenuTile
          title="History"
          iconCustom={<TileIcon name="iconClock" />}
          onPress={() => openRoute('Balance')}
        />
      </TileRow>
      <ModalConfirmation {...topUp.notice} />
    </>
  )
}
