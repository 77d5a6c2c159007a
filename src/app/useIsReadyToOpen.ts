import {useEffect, useState} from 'react'

import {remoteConfig} from '@/core/remoteConfig/remoteConfig'
import {useCellValue} from '@/core/state/useCell'
import {waitAtMost} from '@/core/timing'
import {preloadHome} from '@/features/catalogue/state/home'
import {aStartStack, pickStartStack} from '@/navigation/startStack'

import {aSessionRestored} from './useMountApp'

const REMOTE_CONFIG_LIMIT_MS = 5000

/** True once the switches, the session and the stack to open on are known. */
export function useIsReadyToOpen() {
  const isSessionRestored = useCellValue(aSessionRestored)
  const startStack = useCellValue(aStartStack)
  const [hasLoaded, setHasLoaded] = useState(false)

  useEffect(() => {
    const switches = waitAtMost(REMOTE_CONFIG_LIMIT_MS, loadSwitches())
    void Promise.all([switches, pickStartStack()]).then(() => setHasLoaded(true))
  }, [])

  // The home's goods travel beside the switches instead of after them, and with the member's token.
  useEffect(() => {
    if (isSessionRestored && startStack && startStack !== 'IntroductionStack') preloadHome()
  }, [isSessionRestored, startStack])

  return hasLoaded && isSessionRestored
}

/** The last run's values serve when no new ones come in time. */
async function loadSwitches() {
  await remoteConfig.restore().catch(() => {})
  await remoteConfig.fetchAndActivate()
}
