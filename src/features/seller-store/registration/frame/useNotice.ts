import {useEffect, useEffectEvent} from 'react'

import {useIsOnScreen} from '@/core/hooks/useIsOnScreen'
import {useOutcomeDialog} from '@/core/hooks/useOutcomeDialog'

/** How long a message about missing or wrong fields is shown. */
export const BRIEFLY_MS = 1000

type Notice = {
  message: string
  buttonText?: string
  closesAfterMs?: number
  /** Called once the notice has closed, whether by a press or by itself. */
  onClosed?: () => void
}

/** Controls the message dialog in a step of the store registration. */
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
