/*
 * Checks in one table how `presetsOf` combines a tapped banner with a brand's defaults: the
 * defaults alone, a banner over them, and a banner without them, where the group, server and
 * variant are left out.
 */
import {presetsOf} from './presets'

const defaults = {default_category: 'c', default_group: 'g', default_server: ''}
const sorting = {sortby: 'price', sorttype: 'asc'}
const banner = {
  categoryId: 'C',
  addtionalFilter: {groupId: 'G', serverId: 'S', variantId: 'V', rating: true, sorting},
}
const filters = {sort: sorting, star: true}

test.each([
  ["the brand's defaults", {}, defaults, {categoryId: 'c', groupId: 'g', filters: {}}],
  [
    'a banner over them',
    banner,
    defaults,
    {categoryId: 'C', groupId: 'G', serverId: 'S', variantId: 'V', filters},
  ],
  ['a banner when they did not come', banner, undefined, {categoryId: 'C', filters}],
])('a page opens with %s', (_name, params, found, presets) => {
  // `toEqual` ignores keys that are undefined, so the first case need not list `serverId`, which
  // the empty `default_server` turns into undefined.
  expect(presetsOf(params, found)).toEqual(presets)
})
