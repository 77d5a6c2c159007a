/*
 * Checks the plain functions that turn the server's sections into the home's rows and choose where
 * "Lihat semua" leads. Nothing is rendered, so sections and products carry just a few fields, and
 * casts stand in for the rest.
 */
import type {ProductListItem} from '@/shared/product/ProductListItem'

import type {MarketplaceSection} from '../api/types'
import {homeRows, seeAllOf, type FetchedProducts} from './rules'

const ofBrands = (...ids: string[]) => ids.map(brand_id => ({brand_id}) as ProductListItem)

/**
 * `fields` is spread last, so a case names only what differs from a section with a slug link.
 */
const section = (type: string, fields?: object) =>
  ({
    type,
    id: '7',
    title: 'Promo',
    url: 'promo',
    link_type: 'slug',
    ...fields,
  }) as MarketplaceSection

test('only the first Instant and the first Kilat section take the products that were loaded separately', () => {
  const separate = {instant: {products: ofBrands('1')}, kilat: {products: ofBrands('2')}}
  const sections = ['product', 'instant', 'kilat', 'instant'].map(type => section(type))

  // The Instant section at index 3 gets nothing, because the first section of its type is at index
  // 1.
  expect(
    homeRows(sections, separate, []).map(row => row.kind === 'section' && row.fetched),
  ).toEqual([undefined, separate.instant, separate.kilat, undefined])
})

test('the other products stand in pairs under their section, wherever that is', () => {
  const rows = homeRows([section('other_product'), section('brand')], {}, ofBrands('1', '2', '3'))

  // Three products make two rows, as 3 / 2 is rounded up, and the last row holds one product.
  expect(rows).toMatchObject([
    {kind: 'section'},
    {products: ofBrands('1', '2')},
    {products: ofBrands('3')},
    {kind: 'section'},
  ])
  expect(new Set(rows.map(row => row.key)).size).toBe(rows.length)
})

describe('"Lihat semua"', () => {
  const plain = {slug: 'promo', name: 'Promo', brandId: '', sectionId: '7'}

  // Each case lists only the params that differ from `plain` and from two false flags. A failed
  // request, `{}`, still sets its flag, because only `undefined` counts as loading. In the last
  // case the fetched products win over `detail`, so the brand is 5 and not 4.
  test.each<[string, MarketplaceSection, FetchedProducts | undefined, object]>([
    ['of one brand', section('product', {detail: ofBrands('4', '4')}), undefined, {brandId: '4'}],
    ['of two brands', section('product', {detail: ofBrands('4', '5')}), undefined, {}],
    ['that are none', section('product', {detail: null}), undefined, {}],
    ['linked outside', section('product', {external_link: 1}), undefined, {sectionId: ''}],
    ['before the Instant list came', section('instant'), undefined, {}],
    ['after the Kilat list failed', section('kilat'), {}, {isKilat: true}],
    [
      'of the Instant list',
      section('instant', {detail: ofBrands('4')}),
      {products: ofBrands('5')},
      {isInstant: true, brandId: '5'},
    ],
  ])('of products %s', (_case, given, fetched, params) => {
    expect(seeAllOf(given, fetched)).toEqual({
      name: 'AllProduct',
      params: {...plain, isInstant: false, isKilat: false, ...params},
    })
  })

  test('leads nowhere without a slug link', () => {
    // The link type is checked before the section type, so even a brand section gives no
    // destination here.
    expect(seeAllOf(section('brand', {link_type: 'url'}))).toBeUndefined()
  })
})
