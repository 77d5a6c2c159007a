import {useMountEffect} from '@/core/hooks/useMountEffect'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {reloadMyProducts} from '../../list/myProductState'

/**
 * A dialog with the server's message about a saved change. The product list reloads when the dialog
 * disappears, even if the seller leaves the screen without pressing "OK".
 */
export function UpdateResult({message, onClose}: {message: string; onClose: () => void}) {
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
