/*
 * Draws two buttons and a question dialog that share one flag, `isAsking`. The close button raises
 * the question. Agreeing to it runs `DoCloseModeration`, whose answer goes up through
 * `onCloseAnswered`, and the chat button navigates straight away.
 */
import {useState} from 'react'

import type {ApiResponse} from '@/core/api/envelope'
import {useTranslator} from '@/core/i18n/translator'
import {pushRoute} from '@/core/navigation/openRoute'
import {ComplaintModal} from '@/shared/complaint/ComplaintModal'
import {Button} from '@/ui/buttons/Button'

import {ComplaintStatus} from '../../complaint/api'
import {DoCloseModeration, type Purchase} from '../transactionDetailState'

type Props = Purchase & {onCloseAnswered: (answer: ApiResponse) => void}

/** For an item with an open complaint: the buyer closes the complaint, or goes to its chat. */
export function BuyerModerationActions({order, item, onCloseAnswered}: Props) {
  const translate = useTranslator()
  const close = DoCloseModeration()
  const [isAsking, setAsking] = useState(false)
  const hideQuestion = () => setAsking(false)

  // Passed to the dialog as `onNegativePress`: in this dialog the negative button goes on with the
  // close, and the positive one just hides the question.
  function confirm() {
    hideQuestion()
    void close.execute({order, item}, onCloseAnswered)
  }

  // The status is passed as open without asking, since the parent draws these buttons for items in
  // the `complained` status.
  const openChat = () =>
    pushRoute('ComplaintChat', {
      transaction_id: item.transaction_detail_id,
      name: item.moderasi_code_transaction,
      code: ComplaintStatus.open,
    })

  // A press during a running close sets `isAsking` to false, so the question cannot come up a
  // second time.
  return (
    <>
      <Button
        preset="button35"
        text={translate('button.close_moderation')}
        loading={close.loading}
        onPress={() => setAsking(!close.loading)}
      />
      <Button
        preset="button35activewarn"
        text={translate('button.moderation_chat')}
        onPress={openChat}
      />
      <ComplaintModal
        visible={isAsking}
        kind="CloseModeration"
        toggleModal={hideQuestion}
        onPositivePress={hideQuestion}
        onNegativePress={confirm}
      />
    </>
  )
}
