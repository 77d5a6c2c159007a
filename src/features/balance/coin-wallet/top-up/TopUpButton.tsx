import {Button} from '@/ui/buttons/Button'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {useTopUpEntry} from './useTopUpEntry'

export function TopUpButton() {
  const {open, loading, notice} = useTopUpEntry()

  return (
    <>
      <Button preset="button35borderWhite" text="Top Up" loading={loading} onPress={open} />
      <ModalConfirmation {...notice} />
    </>
  )
}
