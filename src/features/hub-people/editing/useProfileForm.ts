import {useState} from 'react'

import {useGamesEditor} from '../games/useFavouriteGames'
import {useOwnProfile} from '../useOwnProfile'
import {withEdits, type HubProfileForm} from './rules'

export type ProfileEditor = ReturnType<typeof useProfileForm>
export type FormProps = Pick<ProfileEditor, 'form' | 'change'>

/**
 * The member's hub profile with the edits of this screen on top. If the profile loads late, it
 * fills only the fields that the member has not edited.
 */
export function useProfileForm() {
  const own = useOwnProfile()
  const games = useGamesEditor(own)
  const [typed, setTyped] = useState<HubProfileForm>()
  const edits = games.choice ? {...typed, member_fav_games: games.choice} : typed

  return {
    own,
    games,
    /** Undefined until the first edit. */
    edits,
    form: withEdits(own.profile, edits),
    change: (fields: HubProfileForm) => setTyped(earlier => withEdits(earlier, fields)),
  }
}
