import {useEffect, useState} from 'react'

import {remoteConfig} from '@/core/remoteConfig/remoteConfig'
import {useCellValue} from '@/core/state/useCell'
import {waitAtMost} from '@/core/timing'
import {preloadHome} from '@/features/catalogue/state/home'
import {preloadAddressed} from '@/navigation/addressBar/preloadAddressed'
import {aStartStack, pickStartStack} from '@/navigation/startStack'

import {requestMember} from './startRequests'
import {aSessionRestored} from './useMountApp'

/** The start waits at most this long for the home's data, so that the home needs no placeholder. */
const HOME_LIMIT_MS = 300

/**
 * True once the first screen can open: the feature switches are known, and the wait for the home's
 * data is over.
 */
export function useIsReadyToOpen() {
  const isSessionRestored = useCellValue(aSessionRestored)
  const startStack = useCellValue(aStartStack)
  const [hasSwitches, setHasSwitches] = useState(false)
  const [hasAwaitedHome, setHasAwaitedHome] = useState(false)

  useEffect(() => {
    void remoteConfig.loadForStart().then(() => setHasSwitches(true))
    void pickStartStack()
  }, [])

  // The home's data has to wait for the session, since the request carries the member's token.
  useEffect(() => {
    if (!isSessionRestored || !startStack) return
    const isIntroduction = startStack === 'IntroductionStack'
    if (!isIntroduction) preloadAddressed()
    const home = isIntroduction ? Promise.resolve() : preloadHome()
    requestMember()
    void waitAtMost(HOME_LIMIT_MS, home).then(() => setHasAwaitedHome(true))
  }, [isSessionRestored, startStack])

  return hasSwitches && hasAwaitedHome
}
