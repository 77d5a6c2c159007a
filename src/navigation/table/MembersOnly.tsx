import {Suspense, use, useLayoutEffect, useState, type ReactNode} from 'react'
import {Keyboard} from 'react-native'

import {CoveredContext} from '@/core/hooks/useIsOnScreen'
import {sIsMember} from '@/core/member/cells'
import {changeScene} from '@/core/presses'
import {useCellValue} from '@/core/state/useCell'

type Props = {
  /** Shown to a guest instead. */
  standIn: ReactNode
  children: ReactNode
}

/** Hides its children after a sign-out, but keeps typed text. */
export function MembersOnly({standIn, children}: Props) {
  const isMember = useCellValue(sIsMember)
  const [isAsleep, setIsAsleep] = useState(!isMember)
  useLayoutEffect(() => {
    changeScene()
    if (!isMember) Keyboard.dismiss()
    // eslint-disable-next-line react-hooks/set-state-in-effect -- the screen first hides its sheets
    setIsAsleep(!isMember)
  }, [isMember])

  return (
    <CoveredContext value={!isMember}>
      <Suspense fallback={<CoveredContext value={false}>{standIn}</CoveredContext>}>
        <Hideable isAsleep={isAsleep && !isMember}>{children}</Hideable>
      </Suspense>
    </CoveredContext>
  )
}

const NEVER = new Promise<never>(() => {})
const AT_ONCE = Object.assign(Promise.resolve(), {status: 'fulfilled' as const, value: undefined})

/**
 * Hides its children while asleep, but keeps their state: React does so when a component waits for
 * a promise.
 */
function Hideable({isAsleep, children}: {isAsleep: boolean; children: ReactNode}) {
  use(isAsleep ? NEVER : AT_ONCE)
  return children
}
