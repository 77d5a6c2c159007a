/*
 * Checks the rules behind the filter panel as plain functions, without rendering or requests. The
 * tables name a listing of `FIXED` and the ids picked on it, and `after` plays those picks through
 * `PICK_RULES` one by one. The resulting draft shows which lists are asked for and which filters
 * are taken back. Further tables cover opening, dropping unapplied choices, "Reset" and the two
 * feature filters.
 */
import type {CategoryRecord} from '../api/types'
import {DEFAULT_FILTERS, type Filters} from '../rules'
import {
  listsAfterReset,
  offersInstant,
  offersKilat,
  openingLists,
  PICK_RULES,
  withoutUnapplied,
  type Draft,
  type Fixed,
  type ListQueries,
  type PickerName,
} from './rules'

/**
 * Capitals mark ids that the listing fixes, small letters those that are picked, so an expected
 * value shows where its ids come from. `instant` has a slug and a category: the tables expect it
 * to open with the category's brands, where `section`, with the slug alone, opens with categories.
 */
const FIXED = {
  brand: {brandId: 'B'},
  brandInCategory: {brandId: 'B', categoryId: 'C'},
  section: {slug: 'S'},
  instant: {slug: 'S', categoryId: '3'},
  category: {categoryId: 'C'},
  search: {},
} satisfies Record<string, Fixed>

type Listing = keyof typeof FIXED
type Picks = Partial<Record<PickerName, string>>

/**
 * With the id as the name, a whole option can be written as one string in the tables.
 */
const option = (id: string) => ({id, name: id})

const filtersWith = (picks: Picks): Filters => ({
  ...DEFAULT_FILTERS,
  ...Object.fromEntries(Object.entries(picks).map(([name, id]) => [name, option(id)])),
})

/** The draft after these picks, made in the order in which they are written. */
function after(listing: Listing, picks: Picks, applied = DEFAULT_FILTERS) {
  // The draft starts without lists, so the result holds only what the picks themselves asked for.
  return Object.entries(picks).reduce<Draft>(
    (draft, [name, id]) =>
      PICK_RULES[name as PickerName](draft, option(id), {fixed: FIXED[listing], applied}),
    {filters: applied, lists: {}},
  )
}

// Each row gives the listing, the applied picks and the lists expected from them. Search results
// start with the categories alone, and an applied category "k" adds the brands of "k".
test.each<[Listing, Picks, ListQueries]>([
  ['brand', {}, {category: {brandId: 'B'}, server: {brandId: 'B'}}],
  ['brandInCategory', {}, {category: {brandId: 'B'}, server: {brandId: 'B'}}],
  ['section', {}, {category: {slug: 'S'}}],
  ['instant', {}, {brand: {categoryId: '3'}}],
  ['category', {}, {brand: {categoryId: 'C'}}],
  ['search', {}, {category: {}}],
  ['search', {category: 'k'}, {category: {}, brand: {categoryId: 'k'}}],
  ['category', {brand: 'b'}, {brand: {categoryId: 'C'}, server: {brandId: 'b'}}],
])('the %s panel with %j applied opens with %j', (listing, applied, lists) => {
  expect(openingLists(FIXED[listing], filtersWith(applied))).toEqual(lists)
})

describe('a pick', () => {
  // The id "0" doesn't act like other ids. On a section, category "k" asks for the brands of "k"
  // but "0" asks for nothing, while on search results "0" still asks for brands.
  test.each<[Listing, Picks, ListQueries]>([
    ['search', {category: '0'}, {brand: {categoryId: '0'}}],
    ['section', {category: '0'}, {}],
    ['section', {category: 'k'}, {brand: {categoryId: 'k'}}],
    ['brand', {category: 'k'}, {group: {brandId: 'B', categoryId: 'k'}}],
    ['category', {brand: '0'}, {}],
    ['category', {brand: 'b'}, {group: {brandId: 'b', categoryId: 'C'}, server: {brandId: 'b'}}],
    ['search', {brand: 'b'}, {group: {brandId: 'b'}, server: {brandId: 'b'}}],
    ['brand', {server: '0'}, {}],
    ['search', {server: 's'}, {}],
    ['search', {group: 'g'}, {}],
    ['brand', {group: '0'}, {}],
  ])('on the %s listing of %j asks for %j', (listing, picks, lists) => {
    // `toEqual` ignores keys that are undefined, so a rule may either leave a list out or set it
    // to undefined.
    expect(after(listing, picks).lists).toEqual(lists)
  })

  // Each text holds four ids of the request: the brand or section, the category, the group and the
  // server. "as" and "ag" are the applied server and group. The brand "old" is left over from a
  // search, and must not be sent.
  test.each<[Listing, Picks, string]>([
    ['brand', {category: 'k', server: 's'}, 'B k - s'],
    ['brand', {category: 'k', group: 'g', server: 's'}, 'B k g s'],
    ['brand', {category: 'k', server: 's', group: 'g'}, 'B k g as'],
    ['category', {brand: 'b', server: 's'}, 'b C - s'],
    ['category', {brand: 'b', group: 'g'}, 'b 0 g as'],
    ['category', {brand: '0', group: 'g'}, '0 C g -'],
    ['instant', {brand: 'b', group: 'g', server: 's'}, 'b 3 g s'],
    ['section', {category: 'k', brand: 'b', server: 's'}, 'S k ag s'],
    ['section', {category: 'k', brand: '0', group: 'g'}, 'S k g as'],
    ['search', {category: 'k', brand: 'b', group: 'g'}, 'b k g as'],
  ])('on the %s listing of %j asks for the variants of "%s"', (listing, picks, wanted) => {
    // The order of picks shows in the result. On the brand listing, server "s" followed by group
    // "g" asks with the applied server, "B k g as", while the group followed by the server gives
    // "B k g s".
    const applied = filtersWith({server: 'as', group: 'ag', brand: 'old'})
    // If the picks led to no variant query, the empty object turns into blanks and dashes, so the
    // row fails on the comparison instead of throwing.
    const {brandId, slug, categoryId, groupId, serverId} =
      after(listing, picks, applied).lists.variant ?? {}
    // A dash stands for a group or server that is missing or empty. `??` lets the slug step in
    // only where there is no brand id, so a brand of "0" is still written as "0".
    expect([brandId ?? slug, categoryId, groupId || '-', serverId || '-'].join(' ')).toBe(wanted)
  })

  // The last column names the filters that return to their defaults. A new server or variant takes
  // nothing back, whereas a new category on search results clears six.
  test.each<[Listing, PickerName, (keyof Filters)[]]>([
    ['search', 'category', ['brand', 'server', 'group', 'variant', 'instant', 'kilat']],
    ['brand', 'category', ['group', 'variant', 'instant', 'kilat']],
    ['category', 'brand', ['server', 'group', 'variant']],
    ['brand', 'group', ['variant']],
    ['brand', 'server', []],
    ['brand', 'variant', []],
  ])('on the %s listing of a %s takes back %j', (listing, name, takenBack) => {
    const picks = {category: 'k', brand: 'b', server: 's', group: 'g', variant: 'v'}
    // Every filter that a pick could take back is set beforehand, so the comparison catches a rule
    // that clears too much as well as one that clears too little.
    const before: Filters = {...filtersWith(picks), instant: '1', kilat: '1'}

    expect(after(listing, {[name]: 'new'}, before).filters).toEqual({
      ...before,
      ...Object.fromEntries(takenBack.map(filter => [filter, DEFAULT_FILTERS[filter]])),
      [name]: option('new'),
    })
  })
})

// The unapplied server "s" survives in the two rows where its parent is applied, a brand on the
// category listing or a category on search results. In the row with only a server applied, "as"
// comes back. A category left over from elsewhere is cleared on a listing that fixes its own.
test.each<[Listing, Picks, Picks]>([
  ['category', {}, {}],
  ['category', {brand: 'ab', server: 'as'}, {brand: 'ab', server: 's'}],
  ['category', {category: 'left over'}, {}],
  ['search', {server: 'as'}, {server: 'as'}],
  ['search', {category: 'ak', server: 'as'}, {category: 'ak', server: 's'}],
])('closing the %s panel with %j applied leaves %j picked', (listing, applied, left) => {
  const draft = after(listing, {brand: 'b', group: 'g', server: 's', variant: 'v'})
  const filters = filtersWith(applied)
  // The added group list marks these lists as the applied ones, so the test would notice if they
  // were rebuilt instead of taken over.
  const lists = {...openingLists(FIXED[listing], filters), group: {brandId: 'ab'}}
  const closed = withoutUnapplied(draft, {filters, lists}, FIXED[listing])

  expect(closed).toEqual({filters: filtersWith(left), lists})
})

test.each<[Listing, PickerName[]]>([
  ['search', ['category']],
  ['category', ['category', 'brand']],
  ['brand', ['category', 'brand', 'server']],
  ['section', ['category', 'brand', 'server']],
])('"Reset" on the %s listing keeps the lists %j', (listing, kept) => {
  // Only the keys are compared, so empty queries will do. All five lists are present, which makes
  // any list that is wrongly kept show up.
  const lists = {category: {}, brand: {}, server: {}, group: {}, variant: {}}
  expect(Object.keys(listsAfterReset(lists, FIXED[listing]))).toEqual(kept)
})

/**
 * Only category 2 has the kilat status. Categories 3 and 4 differ in nothing but id and name, so
 * the status can't be what makes 3 offer "instant".
 */
const category = (id: string): CategoryRecord => ({
  ...option(id),
  category_kilat_status: id === '2' ? '1' : '0',
})

// A fixed and a picked category must both have a feature: with 2 fixed and 3 picked, one has only
// kilat and the other only instant, so nothing is offered. With nothing fixed and "0" pending, one
// listed category is enough, so 2 and 3 together offer both features and 4 offers none. A fixed
// category that isn't among the known ones still offers kilat.
test.each([
  {fixed: '3', pending: '0', offered: ['instant']},
  {fixed: '2', pending: '0', offered: ['kilat']},
  {fixed: '4', pending: '0', offered: []},
  {fixed: 'unknown', pending: '0', offered: ['kilat']},
  {fixed: '2', pending: '3', listed: ['2', '3'], offered: []},
  {pending: '0', offered: ['instant', 'kilat']},
  {pending: '0', listed: ['2', '3'], offered: ['instant', 'kilat']},
  {pending: '0', listed: ['4'], offered: []},
  {pending: '3', listed: ['2', '3'], offered: ['instant']},
  {pending: '2', listed: ['2', '3'], offered: ['kilat']},
])('category $fixed, $pending picked from $listed: offers $offered', each => {
  const offering = {
    fixedCategoryId: each.fixed,
    pendingCategoryId: each.pending,
    listed: each.listed?.map(category),
    known: ['2', '3', '4'].map(category),
  }
  // A feature that isn't offered leaves a false entry, which has to be filtered out before
  // comparing. The rows name instant ahead of kilat because the order counts.
  const offered = [offersInstant(offering) && 'instant', offersKilat(offering) && 'kilat']
  expect(offered.filter(Boolean)).toEqual(each.offered)
})
