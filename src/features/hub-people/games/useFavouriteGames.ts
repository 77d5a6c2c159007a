import {useState} from 'react'

import type {GamePreference} from '@/core/member/types'

import {useOwnProfile, type OwnProfile} from '../useOwnProfile'
import {MOST_FAVOURITES, without} from './rules'

export type GamesEditor = ReturnType<typeof useGamesEditor>

/** For a screen that needs nothing else of the member's profile. */
export const useFavouriteGames = () => useGamesEditor(useOwnProfile())

/**
 * What `FavouriteGamesInput` and `RecommendedGames` of one screen work on. The games are the
 * profile's until the member chooses; a profile that arrives after that changes nothing.
 */
export function useGamesEditor({profile, isLoading}: OwnProfile) {
  const [choice, setChoice] = useState<GamePreference[]>()
  const [removed, setRemoved] = useState<GamePreference[]>([])
  const [input, setInput] = useState('')
  const games = choice ?? profile?.member_fav_games ?? []

  function add(game: GamePreference) {
    if (games.length >= MOST_FAVOURITES) return setChoice(games)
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
    /** Nothing until the member has changed the games. */
    choice,
    removed,
    isLoading,
    /** The text in the search field. */
    input: games.length < MOST_FAVOURITES ? input : '',
    setInput,
    add,
    remove,
  }
}
