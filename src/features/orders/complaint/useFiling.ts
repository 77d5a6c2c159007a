/*
 * Sends a complaint about one purchase and acts on the answer. The reason is local state, read
 * once from a cell keyed by the transaction, and `send` hands it to `execute` with the purchase
 * and `follow`. A refusal goes to the dialog and moves nowhere, while an agreed answer hides the
 * dialog and changes routes.
 */
import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'

import {agreed} from '@/core/api/envelope'
import {useOnceInFront} from '@/core/hooks/useOnceInFront'
import {afterMove, pushRoute, replaceRoute} from '@/core/navigation/openRoute'
import {showSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {filingResultText} from '@/shared/complaint/complaintModalState'
import {useComplaintDialog} from '@/shared/complaint/useComplaintDialog'

import type {Purchase} from '../detail/transactionDetailState'
import {afSentReason, DoAddComplaint, type Filing} from './addComplaintState'
import {ComplaintStatus} from './api'

/** The way from the form's question to the new case's chat, which opens above the list. */
export function useFiling(purchase: Purchase) {
  const transactionId = purchase.item.transaction_detail_id
  const navigation = useNavigation()
  const addComplaint = DoAddComplaint(purchase.item)
  // Each form has its own, and it outlasts a screen that opens on top.
  const [reason, setReason] = useState(() => readCell(afSentReason(transactionId)))
  const dialog = useComplaintDialog()
  const onceInFront = useOnceInFront()

  function follow(filing: Filing) {
    if (!agreed(filing)) return dialog.show('PostComplaint', filing)

    dialog.hide()
    const newCase = filing.data?.[0]
    // The snackbar tells the result where no chat is about to show it: the answer named no case,
    // or the buyer is on another screen by now.
    if (!newCase || !navigation.isFocused()) showSnackbar(filingResultText(filing))
    onceInFront(() => {
      replaceRoute('ComplaintList')
      // An answer without a case stops at the list, as there is no code to build the chat's
      // parameters from.
      if (newCase) afterMove(() => pushRoute('ComplaintChat', chatOf(newCase)))
    })
  }

  const chatOf = ({code}: {code: string}) => ({
    transaction_id: transactionId,
    name: code,
    code: ComplaintStatus.open,
  })

  return {
    reason,
    setReason,
    dialog,
    loading: addComplaint.loading,
    send: () => void addComplaint.execute(purchase, reason, follow),
  }
}
