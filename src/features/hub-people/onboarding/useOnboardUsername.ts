import {useState} from 'react'

import {useMountEffect} from '@/core/hooks/useMountEffect'
import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'

import {cleanUsername} from '../username/rules'
import {useUsernameCheck} from '../username/useUsernameCheck'
import {aSavedUsername, DoGetGenerateUsername} from './hubOnboardingState'

export type UsernameField = ReturnType<typeof useOnboardUsername>

/** The server's suggestion counts only while the member has neither typed nor saved a name. */
export function useOnboardUsername() {
  const saved = useCellValue(aSavedUsername)
  const profile = useCellValue(aMemberDashboardProfileTimelineByToken)
  const [typed, setTyped] = useState<string>()
  const suggestion = DoGetGenerateUsername()
  useMountEffect(() => {
    if (saved === null) void suggestion.execute()
  })

  // The games are saved with the name, so they tell of a save before the app's last start.
  const savedEarlier = profile?.member_fav_games?.length ? profile.member_username : undefined
  const offered = savedEarlier || suggestion.data
  // An empty field is not at fault while its suggestion is on the way.
  const username = saved ?? typed ?? offered ?? (suggestion.loading ? undefined : '')

  return {
    username: username ?? '',
    isLocked: saved !== null,
    check: useUsernameCheck(username),
    type: (text: string) => setTyped(cleanUsername(text)),
  }
}
