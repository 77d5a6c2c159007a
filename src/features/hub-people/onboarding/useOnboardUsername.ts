import {useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'

import {cleanUsername} from '../username/rules'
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

  // The onboarding saves the games together with the username. So if the profile has games, its
  // username was saved too, before the app was last started.
  const savedEarlier = profile?.member_fav_games?.length ? profile.member_username : undefined
  const offered = savedEarlier || suggestion.data
  // While the suggestion loads, the username is undefined, so that it is not checked. An empty text
  // would show an error.
  const username = saved ?? typed ?? offered ?? (suggestion.loading ? undefined : '')

  return {
    username: username ?? '',
    isLocked: saved !== null,
    check: useUsernameCheck(username),
    type: (text: string) => setTyped(cleanUsername(text)),
  }
}
