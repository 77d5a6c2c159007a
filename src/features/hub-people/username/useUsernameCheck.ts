import {SHORT_FAILURE} from '@/core/api/envelope'
import {useDebouncedValue} from '@/core/hooks/useDebounce'
import {aMemberDashboardProfileTimelineByToken} from '@/core/member/cells'
import {useFetched} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'

import {postUsernameValidation} from './usernameApi'

const TYPING_PAUSE_MS = 1000

const fetchUsernameValidation = (username: string) => ({
  key: ['usernameValidation', username] as const,
  fetch: () => postUsernameValidation({username}),
  refusesWithRows: true,
})

export type UsernameCheck = ReturnType<typeof useUsernameCheck>

/**
 * Asks the server whether a username is free, one second after the last change. Sends nothing while
 * `username` is undefined.
 */
export function useUsernameCheck(username: string | undefined) {
  const isWaiting = useDebouncedValue(username, TYPING_PAUSE_MS) !== username
  const check = useFetched(
    username === undefined || isWaiting ? undefined : fetchUsernameValidation(username),
  )
  const isChecking = username !== undefined && (isWaiting || check.isFetching)
  // The server may say that the member's own username is taken, for example after a save whose
  // answer was lost.
  const ownName = useCellValue(aMemberDashboardProfileTimelineByToken)?.member_username
  const isOwn = Boolean(username) && username === ownName

  return {
    isChecking,
    isAccepted: !isChecking && (isOwn || (!check.hasFailed && check.status === 'ready')),
    /** Also true when the username could not be checked. */
    isRefused: !isChecking && !isOwn && (check.hasFailed || check.status === 'refused'),
    message: check.message ?? (check.hasFailed ? SHORT_FAILURE : undefined),
    retry: check.hasFailed ? check.reload : undefined,
  }
}
