/*
 * Keeps the kind and the answer of a dialog as one value, so that the two change together, and
 * derives the modal's props from it. The dialog is visible exactly while there is such a value.
 * The screen adds the button handlers itself.
 */
import type {Answer} from '@/core/api/envelope'
import {useOutcomeDialog} from '@/core/hooks/useOutcomeDialog'
import {translator} from '@/core/i18n/translator'

import {complaintModalContent, type ComplaintModalKind} from './complaintModalState'

type Shown = {kind: ComplaintModalKind; answer?: Answer}

/**
 * Uses `translator` and not the hook `useTranslator`, as this is a plain function outside any
 * component.
 */
const wordsOf = ({kind, answer}: Shown) => complaintModalContent(kind, answer, translator).modalText

/** The state of a screen's `<ComplaintModal {...dialog.modal} … />`. */
export function useComplaintDialog() {
  const {outcome, tell, close} = useOutcomeDialog(wordsOf)

  return {
    show: (kind: ComplaintModalKind, answer?: Answer) => tell({kind, answer}),
    hide: close,
    modal: {
      visible: outcome !== undefined,
      kind: outcome?.kind,
      answer: outcome?.answer,
      toggleModal: close,
    },
  }
}
