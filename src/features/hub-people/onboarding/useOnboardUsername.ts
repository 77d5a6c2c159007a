import {useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'

import {useUsernameCheck} from '../username/useUsernameCheck'
import {aSavedUsername, DoGetGenerateUsername} from './hubOnboardingState'

export type UsernameField = ReturnType<typeof useOnboardUsername>

/**
 * The username field of the onboarding. It begins with the saved username, or else with the
 * server's suggestion.
 */
export function useOnboardUsername() {
  const saved = useCellValue(aSavedUsername)
  const profile = useCellValue(aMemberDashboardProfileTimelineByToken)
  const [typed, setTyped] = useState<string>()
  const suggestion = DoGetGenerateUsername()
  useMountEffect(() => {
    if (saved === null) void suggestion.execute()
  })

  // The onboarding saves username and games together, so a profile with games has a username that
  // the member chose.
  const savedEarlier = profile?.member_fav_games?.length ? profile.member_username : undefined
  const offered = savedEarlier || suggestion.data
  // While the suggestion loads, the username is undefined: an empty text would show an error.
  const username = saved ?? typed ?? offered ?? (suggestion.loading ? undefined : '')

  return {
    username: username ?? '',
    isLocked: saved !== null,
    check: useUsernameCheck(username),
    type: (text: string) => setTyped(text),
  }
}
