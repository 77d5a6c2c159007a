import {Text} from '@/ui/Text'

import {likelyRefusal} from './rules'

type Props = {username: string; apiMessage: string | undefined; show: boolean}

/** Says why a username can't be had. */
export function ValidationUsername({username, apiMessage, show}: Props) {
  if (!show) return null

  return (
    <Text aria-live="polite" type="fs12fw600Red">
      {apiMessage || likelyRefusal(username)}
    </Text>
  )
}
