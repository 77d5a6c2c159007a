import type {GamePreference} from '@/core/member/types'

export const MOST_FAVOURITES = 3
const SUGGESTION_COUNT = 3

export const without = (games: GamePreference[], others: GamePreference[]) =>
  games.filter(game => !others.some(other => other.game_id === game.game_id))

export const namedLike = (games: GamePreference[], text: string) =>
  games.filter(game => game.game_name.toLowerCase().includes(text.toLowerCase()))

/** Up to three games that are not chosen. Games that the member has just removed come last. */
export function suggestGames(
  catalogue: GamePreference[],
  {chosen, removed}: Record<'chosen' | 'removed', GamePreference[]>,
) {
  const last = removed.filter(game => catalogue.some(known => known.game_id === game.game_id))
  return without([...without(catalogue, removed), ...last], chosen).slice(0, SUGGESTION_COUNT)
}
