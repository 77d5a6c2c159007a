import {useState} from 'react'

import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'

import {useGamesEditor} from '../games/useFavouriteGames'
import {useOwnProfile} from '../useOwnProfile'
import {hasStored, withEdits, type HubProfileForm} from './rules'

export type ProfileEditor = ReturnType<typeof useProfileForm>
export type FormProps = Pick<ProfileEditor, 'form' | 'change'>

/**
 * The member's hub profile with this screen's edits. A profile that loads late doesn't replace the
 * edits.
 */
export function useProfileForm() {
  const own = useOwnProfile()
  const games = useGamesEditor(own)
  const [typed, setTyped] = useState<HubProfileForm>()
  const edits = games.choice ? {...typed, member_fav_games: games.choice} : typed
  const isUnchanged = !edits || (own.profile && hasStored(own.profile, edits, own.profile))
  useUnloadWarning(!isUnchanged)

  return {
    own,
    games,
    /** Undefined until the first edit. */
    edits,
    form: withEdits(own.profile, edits),
    change: (fields: HubProfileForm) => setTyped(earlier => withEdits(earlier, fields)),
  }
}
