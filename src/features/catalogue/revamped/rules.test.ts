/*
 * Checks the pure rules behind a catalogue page as tables of page parameters and expected results.
 * They follow the order in which a page uses the rules: which tabs it has, which one opens, which
 * server that tab picks, when the "Filter" chip lights up, and which list is asked with which
 * query.
 */
import type {ListingParams} from '@/core/navigation/routes'

import {DEFAULT_FILTERS, type Filters} from '../rules'
import {isFilterApplied, listingOf, tabStartOf, ownServerOf, tabsOf} from './rules'

const option = (id: string, name = id) => ({id, name})
/**
 * Comparing ids alone keeps the tables short and still checks the order.
 */
const idsOf = (options: {id: string}[]) => options.map(({id}) => id)

const BRAND = {brandId: 'b'}
const SECTION = {slug: 's'}
const INSTANT = {slug: 's', isInstant: true}
const KILAT = {slug: 's', isKilat: true}
/**
 * The text is empty on purpose: a search is recognised by `searchQuery` being defined, not by its
 * content.
 */
const SEARCH = {searchQuery: ''}
/**
 * "3" equals `INSTANT_CATEGORY_ID`, so it is the one tab left on an Instant page.
 */
const CATEGORIES = [option('1'), option('3')]

// In the last row the empty slug makes the page a brand page before `isInstant` is looked at, and
// without a brand id such a page has no tabs.
test.each<[string, ListingParams, string[], string[]]>([
  ['a brand', BRAND, ['0', '1', '3'], ['0']],
  ['a section', SECTION, ['0', '1', '3'], ['0']],
  ['Proses Kilat', KILAT, ['0', '1', '3'], ['0']],
  ['Instant, which wins over Proses Kilat', {...KILAT, ...INSTANT}, ['3'], []],
  ['an empty search', SEARCH, ['0', '1', '3'], []],
  ['neither brand nor slug', {slug: '', brandId: '', isInstant: true}, [], []],
])('the tabs of %s, with and without categories', (_name, params, tabs, tabsAfterFailure) => {
  expect(idsOf(tabsOf(params, CATEGORIES))).toEqual(tabs)
  expect(idsOf(tabsOf(params, undefined))).toEqual(tabsAfterFailure)
})

// Only the first row opens the preset category, so only it keeps the preset group. Proses Kilat
// takes its category from the page parameters, which hold none here, and falls back to the first
// tab.
test.each<[string, ListingParams, string | undefined, string, string | undefined]>([
  ['its default category', BRAND, '3', '3', 'g'],
  ['the first tab without one', BRAND, undefined, '0', undefined],
  ['the first tab when that category has none', BRAND, '9', '0', undefined],
  ['the first tab for Proses Kilat', {...BRAND, ...KILAT}, '3', '0', undefined],
])('a page opens on %s', (_name, params, categoryId, tabId, groupId) => {
  const presets = {categoryId, groupId: 'g', filters: {star: true}}
  const tabStart = tabStartOf(params, tabsOf(params, CATEGORIES), presets)

  expect([tabStart.tabId, tabStart.presets.groupId]).toEqual([tabId, groupId])
  // Unlike the group, the preset filters are kept whichever tab opens.
  expect(tabStart.presets.filters).toEqual({star: true})
})

const SERVERS = [option('a', 'Asia'), option('i', 'Indonesia')]

// A preset that isn't offered gives "0", all servers, and does not fall back to Indonesia.
test.each([
  ['the preset', SERVERS, 'a', 'a'],
  ['none when the preset is not offered', SERVERS, 'x', '0'],
  ['Indonesia', SERVERS, undefined, 'i'],
  ['the first without Indonesia', [option('a'), option('b')], undefined, 'a'],
  ['none of none', [], undefined, '0'],
])('the server that a tab chooses is %s', (_name, servers, presetId, id) => {
  expect(ownServerOf(servers, presetId).id).toBe(id)
})

// A filter that the page itself fixes doesn't light the chip: `instant` counts on a section page
// but not on an Instant page, and a brand doesn't count when the page has a `brandId`.
test.each<[ListingParams, Partial<Filters>, boolean]>([
  [BRAND, {}, false],
  [BRAND, {variant: option('v')}, false],
  [BRAND, {group: option('g')}, true],
  [BRAND, {server: option('s')}, true],
  [BRAND, {star: true}, true],
  [BRAND, {sort: {sortby: 'id', sorttype: 'desc'}}, true],
  [SECTION, {instant: '1'}, true],
  [INSTANT, {instant: '1'}, false],
  [SECTION, {kilat: '1'}, true],
  [KILAT, {kilat: '1'}, false],
  [SECTION, {brand: option('b')}, true],
  [{...KILAT, ...BRAND}, {brand: option('b')}, false],
])('on %j, %j lights "Filter": %s', (params, chosen, isLit) => {
  // The category is there only to complete the type, as `isFilterApplied` doesn't read it.
  expect(isFilterApplied({...params, categoryId: '1'}, {...DEFAULT_FILTERS, ...chosen})).toBe(isLit)
})

const server = option('srv')

// Variations are sent by name, so id "7" becomes "50 Koin". A section ignores the page's
// `brandId`. The Proses Kilat row loses its server because no brand is chosen, while the Instant
// row has brand "b" and keeps it.
test.each<[ListingParams, Partial<Filters>, string, object]>([
  [BRAND, {variant: option('7', '50 Koin')}, 'brand', {brand: 'b', variant: '50 Koin'}],
  [
    {...SECTION, ...BRAND},
    {server},
    'section',
    {slug: 's', category: '', brand: '', server: 'srv'},
  ],
  [KILAT, {server}, 'allProduct', {category: '0', server: '', filterKilat: '1'}],
  [INSTANT, {server, brand: option('b')}, 'allProduct', {server: 'srv', filterInstant: '1'}],
  [{searchQuery: 'mob'}, {kilat: '1'}, 'search', {query: 'mob', category: '', filterKilat: '1'}],
])('"Semua" of %j with %j asks the list "%s"', (params, chosen, kind, query) => {
  // Tab "0" becomes an empty category, except for "allProduct", which gets "0" itself.
  const listing = listingOf({...params, categoryId: '0'}, {...DEFAULT_FILTERS, ...chosen})
  expect(listing).toMatchObject({kind, query})
})
