import type {Product} from '../../catalogue/model.ts'
import {groups, servers} from '../../catalogue/seed/taxonomy.ts'
import {refuse} from '../../frame/envelope.ts'

/** For goods that work on all servers, since a seller must always choose one. */
export const EVERY_SERVER = {id: '200', name: 'Semua Server'}

/**
 * Sellers can choose any server and group of a brand. Buyers see only those with something on sale.
 */
export const serversForSellers = (brandId: string) =>
  brandId ? [EVERY_SERVER, ...[...servers.values()].filter(one => one.brandId === brandId)] : []

export const groupsForSellers = (categoryId: string, brandId: string) =>
  [...groups.values()].filter(one => one.categoryId === categoryId && one.brandId === brandId)

export type Place = Pick<Product, 'categoryId' | 'brandId' | 'groupId' | 'serverId'>

export function placeOf(ids: Record<'category' | 'brand' | 'server' | 'group', string>): Place {
  const {category, brand, server, group} = ids
  if (!groupsForSellers(category, brand).some(({id}) => id === group)) {
    refuse('Group tidak ditemukan')
  }
  if (!serversForSellers(brand).some(({id}) => id === server)) refuse('Server tidak ditemukan')
  const serverId = server === EVERY_SERVER.id ? undefined : server
  return {categoryId: category, brandId: brand, groupId: group, serverId}
}
