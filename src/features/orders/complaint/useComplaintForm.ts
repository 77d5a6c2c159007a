import {useNavigation} from '@react-navigation/native'

import {agreed} from '@/core/api/envelope'
import {useOnceInFront} from '@/core/hooks/useOnceInFront'
import {afterMove, pushRoute, replaceRoute} from '@/core/navigation/openRoute'
import {showSnackbar} from '@/core/snackbar'
import {useCell} from '@/core/state/useCell'
import {complaintResultText} from '@/shared/complaint/complaintModalState'
import {useComplaintDialog} from '@/shared/complaint/useComplaintDialog'

import type {Purchase} from '../detail/transactionDetailState'
import {afComplaintDraft, DoAddComplaint, type ComplaintAnswer} from './addComplaintState'
import {ComplaintStatus} from './api'

/**
 * Sends the complaint after a confirmation, then opens its chat. Back from the chat leads to the
 * list of complaints.
 */
export function useComplaintForm(purchase: Purchase) {
  const transactionId = purchase.item.transaction_detail_id
  const navigation = useNavigation()
  const addComplaint = DoAddComplaint(purchase.item)
  // A cell keeps the text when the form closes: buyers go back to look at their order.
  const [{reason}, setDraft] = useCell(afComplaintDraft(transactionId))
  const dialog = useComplaintDialog()
  const onceInFront = useOnceInFront()

  function follow(answer: ComplaintAnswer) {
    if (!agreed(answer)) return dialog.show('PostComplaint', answer)

    dialog.hide()
    const newCase = answer.data?.[0]
    if (!newCase || !navigation.isFocused()) showSnackbar(complaintResultText(answer))
    onceInFront(() => {
      replaceRoute('ComplaintList')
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
    setReason: (text: string) => setDraft(draft => ({...draft, reason: text})),
    dialog,
    loading: addComplaint.loading,
    send: () => void addComplaint.execute(purchase, follow),
  }
}
