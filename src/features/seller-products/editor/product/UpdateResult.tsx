import {useMountEffect} from '@/core/hooks/useMountEffect'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {reloadMyProducts} from '../../list/myProductState'

/** A dialog with the server's message about a saved change. */
export function UpdateResult({message, onClose}: {message: string; onClose: () => void}) {
  // Reloads the product list even if the seller leaves without pressing "OK".
  useMountEffect(() => () => void reloadMyProducts())

  return (
    <ModalConfirmation
      visible
      headerText="Update Produk"
      textDesc={message}
      negativeText="OK"
      negativePress={onClose}
      onRequestClose={onClose}
    />
  )
}
