/*
 * Picks the games out of the catalogue's brands, gives their records and checks a member's choice
 * of favourites.
 */
import {brands} from '../catalogue/seed/taxonomy.ts'
import {refuse} from '../frame/envelope.ts'

const MOST_FAVOURITES = 3

/** The games that members can choose as favourites. */
export const games = [...brands.values()].filter(brand => brand.isGame)

/**
 * Looks in all brands, and gives an unknown id an empty name.
 */
export const gameRecords = (gameIds: string[]) =>
  gameIds.map(id => ({game_id: id, game_name: brands.get(id)?.name ?? ''}))

export function checkFavourites(gameIds: string[]) {
  if (gameIds.length > MOST_FAVOURITES) refuse('Maksimal 3 game favorit')
  if (gameIds.some(id => !games.some(game => game.id === id))) refuse('Game tidak ditemukan')
}
