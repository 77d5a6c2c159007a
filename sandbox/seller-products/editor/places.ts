import type {Product} from '../../catalogue/model.ts'
import {groups, servers} from '../../catalogue/seed/taxonomy.ts'
import {refuse} from '../../frame/envelope.ts'

/** A seller must choose a server, also for goods that work on all of them. */
export const EVERY_SERVER = {id: '200', name: 'Semua Server'}

/** A seller is offered a brand's servers and groups whether or not anything is on sale in them. */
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
