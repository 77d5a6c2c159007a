import {useCallback, useEffect, useState} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useOnSight} from '@/core/hooks/useOnSight'
import {aCustomer, sMemberId} from '@/core/member/cells'
import {useFetched} from '@/core/query/useFetched'
import {writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'
import {fetchCounter} from '@/shared/notifications/counters'

import {useOnOrderPush} from '../useOnOrdersChanged'
import type {ComplaintMessage} from './api'
import {aOpenComplaintItemId} from './liveChat'
import {isFiledByOther, unreadMessageId} from './rules'
import {complaintReadTask, fetchComplaintChat, isListedAsClosed, type NamedCase} from './state'

export type ComplaintChat = ReturnType<typeof useComplaintChat>

const NO_MESSAGES: ComplaintMessage[] = []

/** A case's messages, newest first, kept up to date for as long as its screen is open. */
export function useComplaintChat({transactionId, name}: NamedCase, isOpenedAsSeller = false) {
  const {data: messages = NO_MESSAGES, ...chat} = useFetched(fetchComplaintChat(transactionId))
  const memberCode = useCellValue(aCustomer)?.member_code
  // A push or a link does not tell the side.
  const isSeller = isOpenedAsSeller || isFiledByOther(messages, memberCode)
  const isOnScreen = useIsOnScreen()
  useHearsPushes(transactionId, isOnScreen)

  // A push or a link does not tell how the case stands either. Its name stands for the case, since a
  // link can hand the open chat another one about the same item.
  const [closedName, setClosedName] = useState<string>()
  const memberId = useCellValue(sMemberId)
  const checkCase = useCallback(
    () =>
      isListedAsClosed({transactionId, name}, isSeller).then(
        isClosed => isClosed && setClosedName(name),
      ),
    [transactionId, name, isSeller],
  )
  useEffect(() => void checkCase(), [checkCase, memberId])

  function reload() {
    chat.reload()
    void checkCase()
  }
  useOnSight(reload)
  // When the other side ends the case, the push is about the order.
  useOnOrderPush(reload)

  // The mark is always the buyer's, so a seller's look must not set it.
  const unreadId = isOnScreen && !isSeller ? unreadMessageId(messages, memberCode) : undefined
  useEffect(() => {
    if (unreadId) void runTask(complaintReadTask, unreadId).then(() => runTask(fetchCounter))
  }, [unreadId])

  return {
    ...chat,
    transactionId,
    messages,
    memberCode,
    isSeller,
    reload,
    isClosed: closedName === name,
    noteClosed: () => setClosedName(name),
  }
}

/** Of several chats on the stack, the one that was last in front gets the pushes. */
function useHearsPushes(transactionId: string, isOnScreen: boolean) {
  const openItemId = useCellValue(aOpenComplaintItemId)

  useEffect(() => {
    if (isOnScreen && openItemId !== transactionId) writeCell(aOpenComplaintItemId, transactionId)
  }, [isOnScreen, openItemId, transactionId])

  useEffect(
    () => () => writeCell(aOpenComplaintItemId, open => (open === transactionId ? null : open)),
    [transactionId],
  )
}
