import {useState} from 'react'

import {useGamesEditor} from '../games/useFavouriteGames'
import {useOwnProfile} from '../useOwnProfile'
import {withEdits, type HubProfileForm} from './rules'

export type ProfileEditor = ReturnType<typeof useProfileForm>
export type FormProps = Pick<ProfileEditor, 'form' | 'change'>

/**
 * The member's hub profile with this screen's edits on top. A profile that arrives later shows
 * only in the fields that the member has not touched.
 */
export function useProfileForm() {
  const own = useOwnProfile()
  const games = useGamesEditor(own)
  const [typed, setTyped] = useState<HubProfileForm>()
  const edits = games.choice ? {...typed, member_fav_games: games.choice} : typed

  return {
    own,
    games,
    /** Nothing until the first edit. */
    edits,
    form: withEdits(own.profile, edits),
    change: (fields: HubProfileForm) => setTyped(earlier => withEdits(earlier, fields)),
  }
}
