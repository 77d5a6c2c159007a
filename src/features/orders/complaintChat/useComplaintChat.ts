import {useCallback, useEffect, useState} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useOnSight} from '@/core/hooks/useOnSight'
import {aCustomer, sMemberId} from '@/core/member/cells'
import {useFetched} from '@/core/query/useFetched'
import {writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {runTask} from '@/core/tasks/runTask'

import {readOneTask} from '../complaint/storeModerationState'
import {useOnOrderPush} from '../useOnOrdersChanged'
import type {ComplaintMessage} from './api'
import {aOpenComplaintItemId} from './liveChat'
import {isFiledByOther, unreadMessageId} from './rules'
import {fetchComplaintChat, checkCaseClosed, type NamedCase} from './state'

export type ComplaintChat = ReturnType<typeof useComplaintChat>

const NO_MESSAGES: ComplaintMessage[] = []

/** A complaint's messages, newest first, kept up to date for as long as their screen is open. */
export function useComplaintChat({transactionId, name}: NamedCase, isOpenedAsSeller = false) {
  const {data: messages = NO_MESSAGES, ...chat} = useFetched(fetchComplaintChat(transactionId))
  const memberCode = useCellValue(aCustomer)?.member_code
  // A push or a link doesn't say whether this member is the seller, but the messages do.
  const isSeller = isOpenedAsSeller || isFiledByOther(messages, memberCode)
  const isOnScreen = useIsOnScreen()
  useReceivePushes(transactionId, isOnScreen)

  // The closed complaint's name, not just `true`: a link can open another complaint about this item
  // in the same screen.
  const [closedName, setClosedName] = useState<string>()
  const memberId = useCellValue(sMemberId)
  const checkCase = useCallback(
    () =>
      checkCaseClosed({transactionId, name}, isSeller).then(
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
  // When somebody else closes the complaint, a push message about the order arrives.
  useOnOrderPush(reload)

  const side = isSeller ? 'store' : 'member'
  const unreadId = isOnScreen ? unreadMessageId(messages, memberCode, side) : undefined
  useEffect(() => {
    if (unreadId) void runTask(readOneTask, unreadId, side)
  }, [unreadId, side])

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

/** Makes this chat receive the pushed messages until another chat comes to the front. */
function useReceivePushes(transactionId: string, isOnScreen: boolean) {
  const openItemId = useCellValue(aOpenComplaintItemId)

  useEffect(() => {
    if (isOnScreen && openItemId !== transactionId) writeCell(aOpenComplaintItemId, transactionId)
  }, [isOnScreen, openItemId, transactionId])

  useEffect(
    () => () => writeCell(aOpenComplaintItemId, open => (open === transactionId ? null : open)),
    [transactionId],
  )
}
