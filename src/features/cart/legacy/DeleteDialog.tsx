/*
 * Asks for confirmation, runs the deletion it was given and calls `onClose` when that succeeds.
 */
import type {ExclusiveHandle} from '@/core/tasks/useExclusiveTask'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

/**
 * The caller owns `deletion` and mounts the dialog only while it is needed, which is why `visible`
 * is fixed.
 */
type Props = {deletion: ExclusiveHandle; onClose: () => void}

/** Stays open when the deletion fails, so that it can be tried again. */
export function DeleteDialog({deletion, onClose}: Props) {
  async function confirm() {
    if (await deletion.execute()) onClose()
  }

  return (
    <ModalConfirmation
      visible
      isReverse
      image={images.iconWarn}
      headerText="Yakin untuk menghapus item ini?"
      positiveText="Ya, Hapus"
      positiveLoading={deletion.loading}
      positivePress={confirm}
      negativeText="Batal"
      negativePress={onClose}
      onRequestClose={onClose}
    />
  )
}
