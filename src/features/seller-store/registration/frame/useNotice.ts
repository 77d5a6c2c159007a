import {useEffect, useEffectEvent} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useOutcomeDialog} from '@/core/hooks/useOutcomeDialog'

/** How long a step complains of its fields. */
export const BRIEFLY_MS = 1000

type Notice = {
  message: string
  buttonText?: string
  closesAfterMs?: number
  /** Follows every way of closing it. */
  onClosed?: () => void
}

/** What a step's modal says. Each notice brings all its texts, so none is left from the one before. */
export function useNotice() {
  const {outcome: notice, tell: show, ...dialog} = useOutcomeDialog<Notice>(one => one.message)
  const isSeen = useIsOnScreen()

  function close() {
    dialog.close()
    notice?.onClosed?.()
  }
  const onTimeUp = useEffectEvent(close)

  useEffect(() => {
    if (!isSeen || !notice?.closesAfterMs) return
    const timer = setTimeout(() => onTimeUp(), notice.closesAfterMs)
    return () => clearTimeout(timer)
  }, [isSeen, notice])

  const modalProps = {
    visible: Boolean(notice),
    toggleModal: close,
    message: notice?.message,
    buttonText: notice?.buttonText,
    button: notice?.buttonText ? close : undefined,
  }
  return {show, modalProps}
}
