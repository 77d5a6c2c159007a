import {showSnackbar} from '@/core/snackbar'
import {urlOpener} from '@/platform/links/urlOpener'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'

import {webAddressOf} from './rules'

type Props = {
  url: string
  visible: boolean
  onClose: () => void
  /** Called in place of `onClose` once the system has taken the link. */
  onOpened?: () => void
  headerText?: string
  textDesc?: string
}

/** Asks before a video's link leaves the app. It stays while the link cannot be opened. */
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
