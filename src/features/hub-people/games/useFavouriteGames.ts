import {useState} from 'react'

import type {GamePreference} from '@/core/member/types'
import {useFetched} from '@/core/query/useFetched'

import {useOwnProfile} from '../useOwnProfile'
import {fetchGamePreference} from './gamesApi'
import {MOST_FAVOURITES, suggestGames, without} from './rules'

export type GamesEditor = ReturnType<typeof useFavouriteGames>

/**
 * What `FavouriteGamesInput` and `RecommendedGames` of one screen work on. The games are the
 * profile's until the member chooses; a profile that arrives after that changes nothing.
 */
export function useFavouriteGames() {
  const {profile, isLoading} = useOwnProfile()
  const catalogue = useFetched(fetchGamePreference()).data ?? []
  const [choice, setChoice] = useState<GamePreference[]>()
  const [removed, setRemoved] = useState<GamePreference[]>([])
  const [input, setInput] = useState('')
  const games = choice ?? profile?.member_fav_games ?? []

  function add(game: GamePreference) {
    if (isLoading || games.length >= MOST_FAVOURITES) return
    const chosen = [...without(games, [game]), game]
    setChoice(chosen)
    // The field goes with the last place, and must not leave its text behind.
    if (chosen.length === MOST_FAVOURITES) setInput('')
  }

  function remove(game: GamePreference) {
    setChoice(without(games, [game]))
    setRemoved([...without(removed, [game]), game])
  }

  return {
    games,
    isChanged: choice !== undefined,
    isLoading,
    catalogue,
    suggestions: suggestGames(catalogue, {chosen: games, removed}),
    /** The text in the search field. */
    input: games.length < MOST_FAVOURITES ? input : '',
    setInput,
    add,
    remove,
  }
}
