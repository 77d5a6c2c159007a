import {useMountEffect} from '@/core/hooks/useMountEffect'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {reloadMyProducts} from '../../list/myProductState'

/** The server's words on a stored change. However they are left, the product list loads again. */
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
