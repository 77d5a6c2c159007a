import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'

import {afterMove, pushRoute, replaceRoute} from '@/core/navigation/openRoute'
import {showSnackbar} from '@/core/snackbar'
import {filingResultText} from '@/shared/complaint/complaintModalState'

import {DoAddComplaint, type Filing} from './addComplaintState'
import {ComplaintStatus} from './api'

type Dialog = {kind: 'AddComplaint' | 'PostComplaint'; answer?: Filing}

/** The way from the form's question to the new case's chat, which opens above the list. */
export function useFiling(transactionId: string) {
  const navigation = useNavigation()
  const addComplaint = DoAddComplaint(transactionId)
  // Each form has its own, and it outlasts a screen that opens on top.
  const [reason, setReason] = useState('')
  const [dialog, setDialog] = useState<Dialog>()
  const hide = () => setDialog(undefined)

  function follow(answer: Filing) {
    hide()
    // A buyer who has gone on meanwhile is told, and stays where she is.
    if (!navigation.isFocused()) {
      if (answer) setReason('')
      return showSnackbar(filingResultText(answer))
    }

    const newCase = answer?.data?.[0]
    if (!newCase) return setDialog({kind: 'PostComplaint', answer})

    const chat = {transaction_id: transactionId, name: newCase.code, code: ComplaintStatus.open}
    replaceRoute('ComplaintList')
    afterMove(() => pushRoute('ComplaintChat', chat))
  }

  return {
    reason,
    setReason,
    dialog,
    loading: addComplaint.loading,
    ask: () => setDialog({kind: 'AddComplaint'}),
    hide,
    send: () => void addComplaint.execute(transactionId, reason, follow),
  }
}
