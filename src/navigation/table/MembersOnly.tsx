import {Suspense, use, useLayoutEffect, useState, type ReactNode} from 'react'
import {Keyboard} from 'react-native'

import {CoveredContext} from '@/core/hooks/useIsOnScreen'
import {sIsMember} from '@/core/member/cells'
import {changeScene} from '@/core/presses'
import {useCellValue} from '@/core/state/useCell'

type Props = {
  /** What a guest sees. */
  standIn: ReactNode
  children: ReactNode
}

/**
 * A screen for members. When the session is refused it falls asleep, with all that was typed in it:
 * it is not drawn again before the member is back, and so never sees the empty cells of a guest.
 */
export function MembersOnly({standIn, children}: Props) {
  const isMember = useCellValue(sIsMember)
  const [isAsleep, setIsAsleep] = useState(!isMember)
  useLayoutEffect(() => {
    changeScene()
    if (!isMember) Keyboard.dismiss()
    // eslint-disable-next-line react-hooks/set-state-in-effect -- asleep, it could hide no sheet
    setIsAsleep(!isMember)
  }, [isMember])

  return (
    <CoveredContext value={!isMember}>
      <Suspense fallback={<CoveredContext value={false}>{standIn}</CoveredContext>}>
        <Sleeper isAsleep={isAsleep && !isMember}>{children}</Sleeper>
      </Suspense>
    </CoveredContext>
  )
}

const NEVER = new Promise<never>(() => {})
const AT_ONCE = Object.assign(Promise.resolve(), {status: 'fulfilled' as const, value: undefined})

/** React hides what waits for a promise, and leaves its state alone. */
function Sleeper({isAsleep, children}: {isAsleep: boolean; children: ReactNode}) {
  use(isAsleep ? NEVER : AT_ONCE)
  return children
}
