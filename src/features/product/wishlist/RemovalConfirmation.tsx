/*
 * Asks before a removal, waits for its outcome and then closes. Cancelling closes at once but
 * doesn't stop a removal that is already running.
 */
import {useUntilGone} from '@/core/hooks/useUntilGone'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

type Props = {
  question: string
  isBusy: boolean
  remove: () => Promise<unknown>
  /** Called on cancel, and after the removal, whether it worked or not. */
  onClose: () => void
}

export function RemovalConfirmation({question, isBusy, remove, onClose}: Props) {
  // After a cancel, the late outcome must not call `onClose`, which might by then close another
  // row's question.
  const closeOwn = useUntilGone(onClose)

  async function confirm() {
    if (isBusy) return
    await remove()
    closeOwn()
  }

  return (
    <ModalConfirmation
      visible
      isReverse
      image={images.iconWarn}
      headerText={question}
      positiveText="Ya, Hapus"
      positivePress={confirm}
      positiveLoading={isBusy}
      negativeText="Batal"
      negativePress={onClose}
      onRequestClose={onClose}
    />
  )
}
