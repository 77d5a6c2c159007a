/*
 * Describes the answer of the brand and store search once, as a shape from which the types are
 * derived, so a field changed in the shape changes in the types too. `send` is given the same
 * shape to expect.
 */
import {id, list, optionalText, record, text, type Shaped} from '@/core/api/shape'
import {apiClient} from '@/core/api/clients'
import {MP_PRODUCT_SEARCH} from '@/core/api/endpoints'
import {send} from '@/core/api/send'

const hitFields = {name: text, photo: optionalText}
const hitsShape = record({
  brand: list(record({...hitFields, id})),
  store: list(record({...hitFields, slug: id})),
})

export type SearchHits = Shaped<typeof hitsShape>
export type BrandHit = SearchHits['brand'][number]
export type StoreHit = SearchHits['store'][number]
export type SearchHit = BrandHit | StoreHit

/** Finds brands and stores by name. */
export const getSearch = (search: string) =>
  send(apiClient, {path: MP_PRODUCT_SEARCH, query: {search, limit: 10}, expects: hitsShape})
