import {useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {useCountdown} from '@/ui/countdown/useCountdown'

import {cooldownEnd} from '../rules'

/** `useCountdown` rounds down to whole seconds. Adding this makes it round up. */
const BEGUN_SECOND_MS = 999

/** Counts the seconds until the member may ask for another code. */
export function useCodeCooldown() {
  const [end, setEnd] = useState(0)
  const waitFrom = (sendTime: string | null) => setEnd(cooldownEnd(sendTime, Date.now()))

  // The wait for another code continues after the screen or the app was closed.
  useMountEffect(() => asyncStorage.get('LAST_OTP_DATE').then(waitFrom, () => {}))

  return {
    seconds: useCountdown(end + BEGUN_SECOND_MS),
    start: () => waitFrom(String(Date.now())),
  }
}
