/*
 * Renders the product cards with variations of one product and checks the texts, labels, picture
 * and navigation that result. `pushRoute` is mocked, so a tap leaves a recorded call instead of
 * opening a page. The remote switch is set through the sandbox before a card is rendered.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {images} from '@/ui/theme/images'

import {BrandGridProductCard, ProductCard, ProductCardCompact, RevampProductCard} from './cards'
import {productShape, type ProductListItem} from './ProductListItem'

// A string in place of the component renders as a plain element that keeps its props, so that
// tests can read `source`.
jest.mock('expo-image', () => ({Image: 'CachedImage'}))
jest.mock('@/core/navigation/openRoute')
// In Jest all bundled pictures are the same. This mock makes them differ by their keys.
jest.mock('@/ui/theme/images', () => ({
  images: new Proxy({}, {get: (_, key) => ({uri: `file:${String(key)}`})}),
}))

const sandbox = setUpSandbox()
// Calls left from an earlier test would break the comparison with the whole list of calls below.
beforeEach(() => jest.mocked(pushRoute).mockClear())

/**
 * It has a slug and an id, to show that the slug wins, and two pictures, to show that the first is
 * drawn.
 */
const product: ProductListItem = {
  id: '1',
  variation_slug: '120-berlian',
  variation_name: '120 Berlian',
  brand_id: '2',
  brand_name: 'Arena Naga',
  store_name: 'Toko Sari',
  product_image: ['https://contoh.test/a.png', 'https://contoh.test/b.png'],
  variation_price_text: '10.000',
  master_price_text: '12.000',
  master_percentage: '12.5',
  product_rating: '4',
  terjual_text: '7',
}

const picture = () => screen.getByTestId('productPictureTI')

test.each([ProductCard, ProductCardCompact, BrandGridProductCard, RevampProductCard])(
  '%p tells the prices, the rating and the number sold',
  async Card => {
    await render(<Card item={product} />)

    // `getByText` throws when nothing matches, so it needs no `expect`. The percentage "12.5" is
    // cut to "12%", and the rating "4" becomes "4.0".
    for (const text of ['Rp 10.000,-', '12%', '4.0', 'Terjual 7']) screen.getByText(text)
    expect(screen.getByText('Rp 12.000,-')).toHaveStyle({textDecorationLine: 'line-through'})
    expect(picture()).toHaveProp('source', {uri: 'https://contoh.test/a.png'})
  },
)

// A string must match a whole text, a pattern only a part of it. So `/12/` rules out both "12%"
// and "Rp 12.000,-" when the discount is 0.
test.each([
  [ProductCard, {new_flag: true}, 'Produk Baru', /Terjual/],
  [ProductCard, {new_flag: '0'}, 'Terjual 7', 'Produk Baru'],
  [ProductCard, {new_flag: 0, terjual_text: '0'}, 'Terjual 0', /Baru/],
  [ProductCard, {master_percentage: '0'}, 'Rp 10.000,-', /12/],
  [ProductCard, {master_percentage: 'x', product_rating: ''}, '0.0', /%/],
  [RevampProductCard, {terjual_text: '0', service_time: '5 menit'}, 'Baru', '± 0 menit'],
  [RevampProductCard, {terjual_text: '1,2rb', new_flag: true}, '± 0 menit', /Baru/],
])('%p with %j shows "%s" and not %s', async (Card, change, shown, absent) => {
  // The usual name, "120 Berlian", would itself match `/12/`.
  await render(<Card item={{...product, ...change, variation_name: 'Berlian'}} />)
  expect(screen.getByText(shown)).toBeOnTheScreen()
  expect(screen.queryByText(absent)).toBeNull()
})

test('of two labels, the corner shows Proses Kilat and the badge row both', async () => {
  const item = {...product, status_product_instant: '1', variation_tenmin_status: 'Aktif'}
  const badges = () => screen.getAllByTestId(/BadgeTI/).map(badge => badge.props.testID)

  await render(<ProductCard item={item} />)
  expect(badges()).toEqual(['kilatBadgeTI'])
  await screen.rerender(<RevampProductCard item={item} />)
  expect(badges()).toEqual(['instantBadgeTI', 'kilatBadgeTI'])
})

// Each inner list holds the arguments of one run, so `[[]]` passes an empty list of pictures.
test.each([[''], ['0'], [[]], [undefined]])(
  'with the picture %j it draws the stand-in, and two quick taps open the product once',
  async address => {
    await render(<ProductCard item={{...product, product_image: address}} />)
    expect(picture()).toHaveProp('source', images.image404)

    // The name and the picture lie in the same `Pressable`, so both taps reach one `onPress`
    // handler.
    await fireEvent.press(screen.getByText('120 Berlian'))
    await fireEvent.press(picture())
    expect(jest.mocked(pushRoute).mock.calls).toEqual([['ProductDetail', {slug: '120-berlian'}]])
  },
)

test.each([
  [{variation_slug: 'a'}, {slug: 'a'}],
  [{id: 7}, {productid: '7'}],
])('a product that came as %j is drawn, and opens by %j', async (sent, params) => {
  // If `read` returned nothing, the full product would be drawn, and its slug "120-berlian" would
  // fail the check below.
  await render(<ProductCard item={productShape.read(sent) ?? product} />)
  await fireEvent.press(picture())
  expect(pushRoute).toHaveBeenCalledWith('ProductDetail', params)
})

test.each([
  [true, true, true],
  [true, false, false],
  [false, true, false],
])('switch %s and isRevamp %s: revamped is %s', async (isOn, isRevamp, isRevamped) => {
  await sandbox.setSwitches({REVAMP_PRODUCT: isOn})
  await render(<ProductCard item={product} isRevamp={isRevamp} />)
  // Only a detailed card has the service line, which says "± 0 menit" for a product without a
  // `service_time`.
  expect(screen.queryByText('± 0 menit') !== null).toBe(isRevamped)
})
