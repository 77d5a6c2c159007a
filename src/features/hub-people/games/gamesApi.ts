/*
 * Describes the game search as a query for `useFetched` and turns chosen games into form fields
 * for saving.
 */
import {apiClient} from '@/core/api/clients'
import {PROFILE_FEED_GAMEPREF} from '@/core/api/endpoints'
import {asList} from '@/core/api/envelope'
import {send} from '@/core/api/send'
import {list} from '@/core/api/shape'
import {gamePreferenceShape, type GamePreference} from '@/core/member/types'

const CATALOGUE_FRESH_MS = 5 * 60_000

export const getGamePreference = async ({search}: {search: string}) =>
  asList(
    await send(apiClient, {
      path: PROFILE_FEED_GAMEPREF,
      query: {page: 1, limit: 9999, search},
      onFailure: 'serverBody',
      expects: list(gamePreferenceShape),
    }),
  )

/** The games that match a text. Without a text, the whole catalogue. */
export const fetchGamePreference = (search = '') => ({
  key: ['gamePreference', search] as const,
  fetch: () => getGamePreference({search}),
  freshForMs: CATALOGUE_FRESH_MS,
  failsOnRefusal: true,
})

/**
 * The index in the field name keeps the order of the games: ids 7 and 4 become `fav_games[0]: 7`
 * and `fav_games[1]: 4`. An empty list adds no fields.
 */
export const gameFields = (games: GamePreference[]) =>
  Object.fromEntries(games.map((game, index) => [`fav_games[${index}]`, game.game_id]))
