/*
 * Pairs the button that opens a top-up with the dialog for its notice, both driven by one hook.
 */
import {Button} from '@/ui/buttons/Button'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {useOpenTopUp} from './useOpenTopUp'

export function TopUpButton() {
  const {open, loading, notice} = useOpenTopUp()

  return (
    <>
      <Button preset="button35borderWhite" text="Top Up" loading={loading} onPress={open} />
      <ModalConfirmation {...notice} />
    </>
  )
}
