export type SortValue = {sortby: string; sorttype: string}

export const BEST_SELLING: SortValue = {sorttype: 'desc', sortby: 'terlaris'}

/** The sort orders, in the order shown. Brand and store pages offer only the first three. */
export const DefaultDataFilters: {id: number; name: string; value: SortValue}[] = [
  {id: 1, name: 'Terlaris', value: BEST_SELLING},
  {id: 3, name: 'Termurah', value: {sorttype: 'asc', sortby: 'price'}},
  {id: 2, name: 'Terbaru', value: {sorttype: 'desc', sortby: 'id'}},
  {id: 4, name: 'Termahal', value: {sorttype: 'desc', sortby: 'price'}},
]

export const isSameSort = (one: SortValue, other: SortValue) =>
  one.sortby === other.sortby && one.sorttype === other.sorttype

export const ALL_ID = '0'

export const defaultValueCategory = {id: ALL_ID, name: 'Semua Kategori'}
export const defaultValueBrand = {id: ALL_ID, name: 'Semua Brand'}

/** An id as most requests want it: empty for "all". */
export const chosenId = (id: string | undefined) => (!id || id === ALL_ID ? '' : id)
