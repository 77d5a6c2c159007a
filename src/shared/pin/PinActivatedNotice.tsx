/*
 * A dialog that reports a created PIN. It holds no state: the button and the system's close
 * request both call `onClose`, after which the parent must clear `visible`.
 */
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {images} from '@/ui/theme/images'

type Props = {visible: boolean; onClose: () => void; text?: string}

/** The parent shows it after the last step of `PinActivationModal`. */
export function PinActivatedNotice({
  visible,
  onClose,
  text = 'Aktivasi PIN Anda Berhasil.',
}: Props) {
  return (
    <ModalConfirmation
      visible={visible}
      image={images.iconBadgePobbo}
      headerText="Selamat!"
      textDesc={text}
      positiveText="OK"
      positivePress={onClose}
      onRequestClose={onClose}
    />
  )
}
