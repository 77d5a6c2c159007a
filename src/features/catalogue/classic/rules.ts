import {ALL_ID, chosenId} from '@/shared/listing/choices'

import type {OptionQuery} from '../api/catalogueApi'
import type {CategoryRecord, FilterOption} from '../api/types'
import {DEFAULT_FILTERS, INSTANT_CATEGORY_ID, type Filters} from '../rules'

/** The brand, category or section of a listing, which its filter panel can't change. */
export type Fixed = Pick<OptionQuery, 'brandId' | 'categoryId' | 'slug'>

export type PickerName = 'category' | 'brand' | 'server' | 'group' | 'variant'

/** The query that loads each picker's choices. A picker without a query is hidden. */
export type ListQueries = Partial<Record<PickerName, OptionQuery>>

/** The choices in the filter panel, and the queries for its pickers. */
export type Draft = {filters: Filters; lists: ListQueries}

export function modeOf({brandId, slug, categoryId}: Fixed) {
  if (brandId) return 'brand'
  if (slug) return 'section'
  return categoryId ? 'category' : 'search'
}

const isChosen = (option: FilterOption) => option.id !== ALL_ID

export function openingLists(fixed: Fixed, applied: Filters): ListQueries {
  const {brandId, categoryId, slug} = fixed
  if (brandId) return {category: {brandId}, server: {brandId}}
  const server = isChosen(applied.brand) ? {brandId: applied.brand.id} : undefined
  if (categoryId) return {brand: {categoryId}, server}
  const brand = isChosen(applied.category) ? {categoryId: applied.category.id} : undefined
  return {category: slug ? {slug} : {}, brand, server}
}

function cleared({filters, lists}: Draft, ...names: PickerName[]): Draft {
  const next = {filters: {...filters}, lists: {...lists}}
  for (const name of names) {
    next.filters[name] = DEFAULT_FILTERS[name]
    delete next.lists[name]
  }
  return next
}

const changed = (draft: Draft, filters: Partial<Filters>, lists?: ListQueries): Draft => ({
  filters: {...draft.filters, ...filters},
  lists: {...draft.lists, ...lists},
})

type Setting = {fixed: Fixed; applied: Filters}
type PickRule = (draft: Draft, entry: FilterOption, setting: Setting) => Draft

const pickCategory: PickRule = (draft, category, {fixed}) => {
  const next = changed(cleared(draft, 'group', 'variant'), {category, instant: '0', kilat: '0'})
  const categoryId = category.id

  if (modeOf(fixed) === 'search') {
    return changed(cleared(next, 'brand', 'server'), {}, {brand: {categoryId}})
  }
  if (!isChosen(category)) return next
  const {brandId} = fixed
  return changed(next, {}, brandId ? {group: {brandId, categoryId}} : {brand: {categoryId}})
}

const pickBrand: PickRule = (draft, brand, {fixed}) => {
  const next = changed(cleared(draft, 'server', 'group', 'variant'), {brand})
  if (!isChosen(brand)) return next

  const categoryId = chosenId(draft.filters.category.id) || fixed.categoryId
  return changed(next, {}, {group: {brandId: brand.id, categoryId}, server: {brandId: brand.id}})
}

const pickServer: PickRule = (draft, server, {fixed, applied}) => {
  const {brand, category, group} = draft.filters
  const {brandId, categoryId, slug} = fixed
  const within = {groupId: chosenId(group.id), serverId: server.id}

  function lists(): ListQueries {
    if (!isChosen(server)) return {}
    if (brandId) {
      const shelf = {brandId, categoryId: category.id}
      return {group: shelf, variant: {...shelf, ...within}}
    }
    if (categoryId) return {variant: {brandId: brand.id, categoryId, ...within}}
    if (!slug) return {}
    const groupId = chosenId(applied.group.id)
    return {variant: {slug, categoryId: category.id, groupId, serverId: server.id}}
  }

  return changed(draft, {server}, lists())
}

const pickGroup: PickRule = (draft, group, {fixed, applied}) => {
  const {brand, category} = draft.filters
  const brandId = fixed.brandId || chosenId(brand.id)
  const within = {categoryId: category.id, groupId: group.id, serverId: chosenId(applied.server.id)}

  function variants(): OptionQuery | undefined {
    if (!isChosen(group)) return undefined
    if (brandId) return {brandId, ...within}
    if (fixed.slug) return {slug: fixed.slug, ...within}
    if (!fixed.categoryId) return undefined
    return {brandId: brand.id, categoryId: fixed.categoryId, groupId: group.id}
  }

  return changed(cleared(draft, 'variant'), {group}, {variant: variants()})
}

/** What a pick does to the choices and lists that depend on it. */
export const PICK_RULES: Record<PickerName, PickRule> = {
  category: pickCategory,
  brand: pickBrand,
  server: pickServer,
  group: pickGroup,
  variant: (draft, variant) => changed(draft, {variant}),
}

/** Brings back the applied filters after the panel was closed without "Terapkan". */
export function withoutUnapplied(draft: Draft, applied: Draft, fixed: Fixed): Draft {
  const mode = modeOf(fixed)
  if (mode === 'search' && !isChosen(applied.filters.category)) {
    return changed(applied, {}, {brand: undefined})
  }
  // A game server picked in place of an applied one stays.
  const kept = isChosen(applied.filters.server)
    ? changed(applied, {server: draft.filters.server})
    : applied
  // In a category's listing, the panel has no category picker. So a category that was applied in
  // another listing is removed here.
  return mode === 'category' ? cleared(kept, 'category') : kept
}

/** The filter panel's lists that stay after "Reset". */
export function listsAfterReset({category, brand, server}: ListQueries, fixed: Fixed): ListQueries {
  const mode = modeOf(fixed)
  if (mode === 'search') return {category}
  return mode === 'category' ? {category, brand} : {category, brand, server}
}

type Offering = {
  fixedCategoryId?: string
  pendingCategoryId: string
  /** The categories that the filter sheet offers, once they are loaded. */
  listed?: CategoryRecord[]
  /** All categories of the marketplace, also those that the filter sheet doesn't offer. */
  known: CategoryRecord[]
}

export function offersInstant({fixedCategoryId, pendingCategoryId, listed}: Offering) {
  const mayBeListed = listed?.some(({id}) => id === INSTANT_CATEGORY_ID) ?? true
  return [fixedCategoryId, pendingCategoryId].every(id =>
    chosenId(id) ? id === INSTANT_CATEGORY_ID : mayBeListed,
  )
}

const admitsKilat = (category: CategoryRecord) => category.category_kilat_status === '1'

export function offersKilat({fixedCategoryId, pendingCategoryId, listed, known}: Offering) {
  const mayBeListed = listed?.some(admitsKilat) ?? true
  return [fixedCategoryId, pendingCategoryId].every(id => {
    const record = known.find(category => category.id === id)
    return record ? admitsKilat(record) : mayBeListed
  })
}
