import {useEffect, useState} from 'react'

import {remoteConfig} from '@/core/remoteConfig/remoteConfig'
import {useCellValue} from '@/core/state/useCell'
import {waitAtMost} from '@/core/timing'
import {preloadHome} from '@/features/catalogue/state/home'
import {aStartStack, pickStartStack} from '@/navigation/startStack'

import {aSessionRestored} from './useMountApp'

const REMOTE_CONFIG_LIMIT_MS = 5000
/** A quick answer is worth this wait: the home is then drawn once, without a placeholder first. */
const HOME_LIMIT_MS = 300

/** True once the switches, the session and the stack to open on are known. */
export function useIsReadyToOpen() {
  const isSessionRestored = useCellValue(aSessionRestored)
  const startStack = useCellValue(aStartStack)
  const [hasSwitches, setHasSwitches] = useState(false)
  const [hasAwaitedHome, setHasAwaitedHome] = useState(false)

  useEffect(() => {
    void waitAtMost(REMOTE_CONFIG_LIMIT_MS, loadSwitches()).then(() => setHasSwitches(true))
    void pickStartStack()
  }, [])

  // The home's goods travel beside the switches instead of after them, and with the member's token.
  useEffect(() => {
    if (!isSessionRestored || !startStack) return
    const home = startStack === 'IntroductionStack' ? Promise.resolve() : preloadHome()
    void waitAtMost(HOME_LIMIT_MS, home).then(() => setHasAwaitedHome(true))
  }, [isSessionRestored, startStack])

  return hasSwitches && hasAwaitedHome
}

/** The last run's values serve when no new ones come in time. */
async function loadSwitches() {
  await remoteConfig.restore().catch(() => {})
  await remoteConfig.fetchAndActivate()
}
