import {tableOf, type Brand, type Group, type Server, type Variant} from '../model.ts'
import {brandPlans} from './brands.ts'

/** A variant, with what the seed needs to create the products that stores sell of it. */
export type Article = {
  variant: Variant
  group: Group
  usualPrice: number
  servers: Server[]
  /** 0 for the most popular brand, 1 for the next, and so on. */
  rank: number
}

const brandRows: Brand[] = []
const serverRows: Server[] = []
const groupRows: Group[] = []

export const articles: Article[] = []

brandPlans.forEach(({shelves, servers: serverNames, ...brand}, rank) => {
  const brandId = String(101 + rank)
  const ownServers = serverNames.map((name, index) => ({
    id: String(201 + serverRows.length + index),
    brandId,
    name,
  }))
  brandRows.push({id: brandId, ...brand})
  serverRows.push(...ownServers)

  for (const {categoryId, name, art, goods, isPerServer} of shelves) {
    const group = {id: String(301 + groupRows.length), brandId, categoryId, name, art}
    groupRows.push(group)

    for (const [variantName, usualPrice] of goods) {
      const variant = {id: String(1001 + articles.length), groupId: group.id, name: variantName}
      articles.push({variant, group, usualPrice, servers: isPerServer ? ownServers : [], rank})
    }
  }
})

export const brands = tableOf(brandRows)
export const servers = tableOf(serverRows)
export const groups = tableOf(groupRows)
export const variants = tableOf(articles.map(article => article.variant))

/** Finds a row by its name, which is easier to read in seed data than an id. */
export function named<Row extends {name: string}>(rows: Iterable<Row>, name: string): Row {
  const row = Array.from(rows).find(candidate => candidate.name === name)
  if (!row) throw new Error(`The catalogue has nothing named "${name}"`)
  return row
}
