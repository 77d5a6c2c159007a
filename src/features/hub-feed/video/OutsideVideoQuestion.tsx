import {showSnackbar} from '@/core/snackbar'
import {urlOpener} from '@/platform/links/urlOpener'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {webAddressOf} from './rules'

type Props = {
  url: string
  visible: boolean
  onClose: () => void
  /** Called instead of `onClose` once the link was opened. */
  onOpened?: () => void
  headerText?: string
  textDesc?: string
}

/**
 * Asks before a video's link is opened outside the app. If it can't be opened, the dialog stays.
 */
export function OutsideVideoQuestion({
  url,
  visible,
  onClose,
  onOpened = onClose,
  headerText = 'Apakah anda yakin akan membuka tautan ini?',
  textDesc = ' ',
}: Props) {
  async function open() {
    const address = webAddressOf(url)
    if (!address) showSnackbar('Link tidak tersedia')
    else if (await urlOpener.tryOpen(address)) onOpened()
  }

  return (
    <ModalConfirmation
      visible={visible}
      isReverse
      headerText={headerText}
      textDesc={textDesc}
      negativeText="Ya, Lanjutkan"
      negativePress={open}
      positiveText="Batal"
      positivePress={onClose}
      onRequestClose={onClose}
    />
  )
}
