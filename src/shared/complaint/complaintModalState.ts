/*
 * Decides what the complaint dialog says and which buttons it has. The kinds that ask ignore
 * `answer`, while those that show a result build their text from it. A button text that is left
 * out means no button, so the fields chosen here also decide which of the dialog's two button
 * handlers can be reached.
 */
import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import type {Translate} from '@/core/i18n/translator'
import {images} from '@/ui/theme/images'

/** The first two ask for confirmation. The "Post…" kinds show the result of a request. */
export type ComplaintModalKind =
  'AddComplaint' | 'CloseModeration' | 'PostComplaint' | 'PostInviteAdmin' | 'PostCloseComplaint'

/**
 * `positiveButton` is the left button and `negativeButton` the right one, even where the left one
 * says "no" and the right one "yes".
 */
export type ComplaintModalContent = {
  modalText: string
  modalSubtitle?: string
  positiveButton?: string
  negativeButton?: string
  source?: number
}

const COMPLAINT_FAILURE = 'Maaf, terjadi kesalahan. Silahkan hubungi administrator.'
const BACK = 'Kembali'

/**
 * The server's own message wins over `success`, and an empty one counts as missing. For an invited
 * admin, a bare `{status: true}` gives "Sukses invite admin".
 */
const resultText = (answer: Answer, success: string) =>
  agreed(answer) ? answer.message || success : failureMessage(answer, COMPLAINT_FAILURE)

export const complaintResultText = (answer: Answer) =>
  resultText(answer, 'Sukses menambah komplain')

export function complaintModalContent(
  kind: ComplaintModalKind | undefined,
  answer: Answer,
  translate: Translate,
): ComplaintModalContent {
  switch (kind) {
    case 'AddComplaint':
      return {
        source: images.iconWarn,
        modalText: 'Yakin untuk Mengajukan Komplain',
        positiveButton: 'Ya, Ajukan',
        negativeButton: 'Batal',
      }
    // "Yes" is on the right here, so a screen has to do the closing in `onNegativePress`. For
    // "AddComplaint" the confirming handler is `onPositivePress`.
    case 'CloseModeration':
      return {
        source: images.iconDoneSquare,
        modalText: translate('complaintModal.confirm_close'),
        modalSubtitle: translate('complaintModal.confirm_close_subtitle'),
        positiveButton: translate('button.no'),
        negativeButton: translate('button.yes'),
      }
    // A success has no button at all: the user leaves it with the back key or a press on the
    // backdrop. Only a failure offers "Kembali".
    case 'PostComplaint':
      return {
        modalText: complaintResultText(answer),
        negativeButton: agreed(answer) ? undefined : BACK,
      }
    case 'PostInviteAdmin':
      return {modalText: resultText(answer, 'Sukses invite admin'), negativeButton: BACK}
    // "Kembali" is on the left for this kind, so it calls `onPositivePress`. In the other results
    // it calls `onNegativePress`.
    case 'PostCloseComplaint':
      return {modalText: resultText(answer, 'Sukses tutup moderasi.'), positiveButton: BACK}
    // Reached with an undefined `kind`, which `useComplaintDialog` passes while it has nothing to
    // show.
    default:
      return {source: images.iconWarn, modalText: '', negativeButton: BACK}
  }
}
