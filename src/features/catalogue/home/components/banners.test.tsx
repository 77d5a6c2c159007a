/*
 * Checks where the home's banners and tiles lead when pressed. Navigation and the opening of links
 * are replaced by mocks, and `openedBy` presses an element by its label and gathers the targets
 * that those mocks received. The clock is faked where a test needs to skip a delay. The carousel
 * gets its banners from a sandboxed answer, while the other two components get theirs as props.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'

import {MP_BANNER} from '@/core/api/endpoints'
import {openRoute, pushRoute} from '@/core/navigation/openRoute'
import {aSnackbar} from '@/core/snackbar'
import {readCell} from '@/core/state/cells'
import {urlOpener} from '@/platform/links/urlOpener'
import {phone} from '@/testing/doubles/phone'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {AllProductMosaic} from './AllProductMosaic'
import {BannerCarousel} from './BannerCarousel'
import {SingleBannerSection} from './SingleBannerSection'

// Replaces the module's functions with mocks that record their calls and open nothing.
jest.mock('@/core/navigation/openRoute')

const sandbox = setUpSandbox()
const LINK = 'https://contoh.test/promo'
const TO_STORE = {banner_screen_name: 'store', banner_screen_value: 'sari'}

// Clears the recorded calls, so that `openedBy` doesn't count those of the previous test. Opening
// a link succeeds by default.
beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(urlOpener, 'open').mockResolvedValue()
})
afterEach(() => jest.useRealTimers())

/**
 * The async variant also lets promises settle between timers, and `act` applies the state changes
 * that follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

/** All the routes and links that a tap opens. */
async function openedBy(label: string) {
  // Most tests start the fake clock here, after rendering, so the waiting for the first banner
  // runs in real time.
  jest.useFakeTimers()
  await fireEvent.press(screen.getByLabelText(label))
  await pass(10)
  // The targets are grouped by function, not by the time of the call, and arguments after the
  // first are dropped.
  return [openRoute, pushRoute, urlOpener.open].flatMap(open =>
    jest.mocked(open).mock.calls.map(([target]) => target),
  )
}

describe('the strip', () => {
  // Waits for the first banner's label, which appears only after the placeholder has gone.
  async function show(...data: object[]) {
    sandbox.fail({path: MP_BANNER, body: {status: true, data}})
    await render(<BannerCarousel />)
    await screen.findByLabelText('Banner 1')
  }

  // A screen named by the banner wins over its link. In the last case the empty link disables the
  // banner, so even its screen isn't opened.
  test.each([
    [{link: LINK}, [LINK]],
    [{link: LINK, ...TO_STORE}, ['Store']],
    [{link: '', ...TO_STORE}, []],
  ])('%j opens %j', async (banner, opened) => {
    await show(banner)
    expect(await openedBy('Banner 1')).toEqual(opened)
  })

  test('copies a link that cannot be opened', async () => {
    await show({link: 'asing://promo'})
    await openedBy('Banner 1')
    expect(readCell(aSnackbar)?.text).toBe('Tidak bisa membuka link')
    // The failure message comes first, and the copy follows after the delay of 1000 ms, so the
    // clipboard is checked only now.
    await pass(1000)
    expect([readCell(aSnackbar)?.text, phone.clipboard]).toEqual([
      'Link tersalin!',
      'asing://promo',
    ])
  })

  test('rests twice as long on its last banner, and starts again', async () => {
    jest.useFakeTimers()
    await show({image: 'a'}, {image: 'b'})
    const shownAfter = async (ms: number) => {
      await pass(ms)
      return screen.getByRole('tab', {selected: true})
    }
    // The first slide lasts 5000 ms. The second is still there after 9000 ms more and gives way at
    // 10,000, when the strip returns to the first.
    expect(await shownAfter(5000)).toHaveAccessibleName('Slide 2 dari 2')
    expect(await shownAfter(9000)).toHaveAccessibleName('Slide 2 dari 2')
    expect(await shownAfter(1000)).toHaveAccessibleName('Slide 1 dari 2')
  })
})

// The first two cases differ only in the switch. The others leave it on and show what outranks it:
// a screen of the banner's own, a missing brand type, and a missing picture, which disables the
// press.
test.each([
  [true, {}, ['QuellipStack']],
  [false, {}, [LINK]],
  [true, TO_STORE, ['Store']],
  [true, {banner_type_brand: undefined}, [LINK]],
  [true, {banner_app: ''}, []],
])('with QUELLIP %s, a Quellip banner with %j opens %j', async (QUELLIP, fields, opened) => {
  // Set before rendering, so that the first render already sees the switch.
  await sandbox.setSwitches({QUELLIP})
  const banner = {
    banner_id: '1',
    banner_app: LINK,
    banner_link_app: LINK,
    banner_type_brand: 'Banner-Quellip',
    ...fields,
  }
  await render(<SingleBannerSection banner={banner} title="Promo" />)
  expect(await openedBy('Banner Promo')).toEqual(opened)
})

test('a tile opens its link, unless it is still to come', async () => {
  const tiles = [
    {product_id: '1', product_name: 'Arena', product_link_app: LINK},
    {product_id: '2', product_name: 'Studio', product_link_app: 'comingsoon'},
  ]
  await render(<AllProductMosaic tiles={tiles} />)
  // Checked before the press on the other tile, whose link must then be the only target.
  expect(screen.getByLabelText('Visit Studio')).toBeDisabled()
  expect(await openedBy('Visit Arena')).toEqual([LINK])
})
