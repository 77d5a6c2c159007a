/*
 * Asks for a confirmation and then deletes one variation. The dialog closes before the request
 * starts, and the deletion goes on as a task with a key of its own, whose `loading` a reopened
 * dialog reads again.
 */
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {DoDeleteProduct} from '../myProductState'

type Props = {variationId: string; onClose: () => void}

export function DeleteProductQuestion({variationId, onClose}: Props) {
  const deletion = DoDeleteProduct(variationId)

  function remove() {
    // True if the seller opens this dialog again while the product is still being deleted.
    if (deletion.loading) return
    onClose()
    void deletion.execute(variationId)
  }

  return (
    <ModalConfirmation
      isReverse
      visible
      onRequestClose={onClose}
      headerText="Konfirmasi"
      textDesc="Apakah Anda yakin untuk menghapus produk ini?"
      negativeText="Tidak"
      negativePress={onClose}
      positiveText="Ya, Hapus"
      positiveLoading={deletion.loading}
      positivePress={remove}
    />
  )
}
