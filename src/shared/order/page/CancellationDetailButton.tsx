/*
 * Draws a button that opens a sheet with the reason for an item's cancellation. It doesn't check
 * the item's status, so the caller decides when the button belongs on the page.
 */
import {useState} from 'react'

import {useTranslator} from '@/core/i18n/translator'
import {Button} from '@/ui/buttons/Button'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import type {OrderItem} from '../records'

export function CancellationDetailButton({item}: {item: OrderItem}) {
  const translate = useTranslator()
  const [isOpen, setOpen] = useState(false)
  // Trimming makes a description of blanks count as empty: "  " leads to the fallback text, while
  // " Stok habis " is shown as "Stok habis".
  const reason = item.status_description.trim() || translate('label.no_cancel_reason')
  const close = () => setOpen(false)

  return (
    <>
      <Button
        preset="button35RedBorder"
        text={translate('label.cancellation_detail')}
        onPress={() => setOpen(true)}
      />
      <ModalConfirmation
        redHeader
        visible={isOpen}
        onRequestClose={close}
        headerText={translate('label.cancelled_order')}
        textDesc={`${translate('label.cancel_reason')} \n${reason}`}
        negativeText={translate('button.close')}
        negativePress={close}
      />
    </>
  )
}
