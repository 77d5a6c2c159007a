import {useMountEffect} from '@/core/hooks/useMountEffect'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {reloadMyProducts} from '../../list/myProductState'

/**
 * Shows the server's message about a saved change. The product list reloads however the seller
 * leaves it.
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
