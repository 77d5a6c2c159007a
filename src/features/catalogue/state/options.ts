import type {Answer} from '@/core/api/envelope'
import type {FetchSource} from '@/core/query/useFetched'

import {
  getFilterBrandList,
  getFilterCategoryList,
  getFilterGroup,
  getFilterServerList,
  getFilterVariant,
  type OptionQuery,
} from '../api/catalogueApi'

/** The whole query is in the key, so a list never shows for another brand or tab. */
const options =
  <Option>(identifier: string, get: (query: OptionQuery) => Promise<Answer<Option[]>>) =>
  (query: OptionQuery): FetchSource<Option[]> => ({
    key: [identifier, query],
    fetch: () => get(query),
  })

// The choices of the filters as the server sends them, without an entry for "all".
export const fetchFilterCategoryList = options('fetchFilterCategoryList', getFilterCategoryList)
export const fetchFilterBrandList = options('fetchFilterBrandList', getFilterBrandList)
export const fetchFilterServerList = options('fetchFilterServerList', getFilterServerList)
export const fetchFilterGroup = options('fetchFilterGroup', getFilterGroup)
export const fetchFilterVariant = options('fetchFilterVariant', getFilterVariant)
