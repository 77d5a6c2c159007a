import {useState} from 'react'

import type {GamePreference} from '@/core/member/types'

import {useOwnProfile, type OwnProfile} from '../useOwnProfile'
import {MOST_FAVOURITES, without} from './rules'

export type GamesEditor = ReturnType<typeof useGamesEditor>

/** `useGamesEditor` for a screen that needs nothing but the games from the member's profile. */
export const useFavouriteGames = () => useGamesEditor(useOwnProfile())

/**
 * The state that `FavouriteGamesInput` and `RecommendedGames` share. A profile that loads late
 * doesn't replace games that the member has changed.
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
    // With the last free place taken, the search field disappears, so its text is cleared too.
    if (chosen.length === MOST_FAVOURITES) setInput('')
  }

  function remove(game: GamePreference) {
    setChoice(without(games, [game]))
    setRemoved([...without(removed, [game]), game])
  }

  return {
    games,
    /** Undefined until the member has changed the games. */
    choice,
    removed,
    isLoading,
    input: games.length < MOST_FAVOURITES ? input : '',
    setInput,
    add,
    remove,
  }
}
