/*
 * Works the filter panel through its rendered controls, with answers from a sandbox, and checks
 * which filters end up applied and which pickers are drawn. Timers are fake, so the helpers move
 * time on themselves: `pressAgain` waits out the guard against double presses and `answersArrive`
 * waits until no query is running.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native'

import {MP_GROUP_LIST, MP_GROUP_VARIANT, MP_SERVER_LIST} from '@/core/api/endpoints'
import {queryClient} from '@/core/query/queryClient'
import {readCell} from '@/core/state/cells'
import {setUpSandbox} from '@/testing/setUpSandbox'

import {DEFAULT_FILTERS} from '../rules'
import {aFilters, applyFilters, resetFilters} from '../state/filters'
import {ListingFilterPanel} from './ListingFilterPanel'

const sandbox = setUpSandbox()

beforeEach(() => {
  jest.useFakeTimers()
  // The applied filters live in a shared cell that outlasts a test, so the choices of one test
  // would otherwise be the starting point of the next.
  resetFilters()
})
afterEach(() => jest.useRealTimers())

/**
 * The async form lets promises settle between timers, and `act` flushes the renders that follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const applied = () => readCell(aFilters)
const press = (text: string) => fireEvent.press(screen.getByText(text))
/**
 * A picker's label reads "title: choice", so the title and colon match it whatever is chosen. The
 * query form gives null for a picker that isn't drawn, where the get form would throw.
 */
const picker = (title: string) => screen.queryByLabelText(new RegExp(`^${title}: `))

/** A control ignores a second press within half a second of the first. */
async function pressAgain(control: Parameters<typeof fireEvent.press>[0]) {
  await pass(500)
  await fireEvent.press(control)
}

const openPanel = () => pressAgain(screen.getByText('Filter'))

/**
 * Waiting with `findBy` matters here, since a picker appears only once its options have loaded,
 * often as a result of the pick before.
 */
async function pick(title: string, entry: string) {
  await pressAgain(await screen.findByLabelText(new RegExp(`^${title}: `)))
  await press(entry)
}

async function answersArrive() {
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  await pass(0)
}

/**
 * Each name doubles as the id, so an entry can be recognised by its text alone.
 */
const listing = (...names: string[]) => ({
  status: true,
  data: names.map(name => ({id: name, name})),
})

test('choices wait for "Terapkan"; the cross drops them and "Reset" keeps only the search', async () => {
  applyFilters({search: 'koin'})
  // The category matters as much as the switches: "Instant" is drawn only if `offersInstant`
  // agrees too.
  await render(<ListingFilterPanel categoryId="3" isInstantFilterActive isKilatFilterActive />)

  await openPanel()
  await press('Termahal')
  await pick('Brand', 'Naga Langit')
  await fireEvent.press(screen.getByLabelText('Tutup'))

  await openPanel()
  await press('4 ke atas')
  await press('Instant')
  await fireEvent.changeText(screen.getByPlaceholderText('Maks.'), '50.000')
  // Nothing of either round is applied yet: the first was dropped by the cross and the second
  // still waits for "Terapkan".
  expect(applied()).toEqual({...DEFAULT_FILTERS, search: 'koin'})
  await press('Terapkan')
  // Only choices of the second round are named, so the sort or the brand of the dropped round
  // would fail the comparison if it had survived.
  const chosen = {star: true, instant: '1', price: {min: '', max: '50.000'}}
  expect(applied()).toEqual({...DEFAULT_FILTERS, search: 'koin', ...chosen})

  await openPanel()
  await press('Reset')
  expect(applied()).toEqual({...DEFAULT_FILTERS, search: 'koin'})
  await openPanel()
  expect(screen.getByPlaceholderText('Maks.')).toHaveDisplayValue('')
  await answersArrive()
})

test('the late groups of an earlier brand do not replace those of the brand picked since', async () => {
  const groupsOf = (brandid: string) => ({path: MP_GROUP_LIST, query: {brandid}})
  // `fail` also replaces an answer with a body of the test's own. With `hold`, the groups of brand
  // 101 stay back until `release`, while those of 102 come through.
  const late = sandbox.fail({...groupsOf('101'), hold: true, body: listing('Lama')})
  sandbox.fail({...groupsOf('102'), body: listing('Baru')})
  await render(<ListingFilterPanel categoryId="1" />)

  await openPanel()
  await pick('Brand', 'Mobara Arena')
  await pick('Brand', 'Naga Langit')
  // Finding this picker proves that the groups of brand 102 are in before the late ones are
  // released. The press opens it, so that its entries can be looked up by text below.
  await fireEvent.press(await screen.findByLabelText('Group: Semua Group'))
  late.release()
  await answersArrive()

  expect(screen.getByText('Baru')).toBeVisible()
  expect(screen.queryByText('Lama')).toBeNull()
})

test('an empty list of servers is drawn, an empty or failed list of groups is not', async () => {
  sandbox.fail({path: MP_SERVER_LIST, body: listing()})
  sandbox.fail({path: MP_GROUP_LIST, body: listing()})
  // Mobara Arena gets the empty list of the general answer, and Naga Langit, brand 102, gets this
  // failure, so the loop covers both cases.
  sandbox.fail({path: MP_GROUP_LIST, query: {brandid: '102'}, status: 500})
  await render(<ListingFilterPanel categoryId="1" />)
  await openPanel()

  for (const brand of ['Mobara Arena', 'Naga Langit']) {
    await pick('Brand', brand)
    await answersArrive()
    expect(picker('Server')).toBeVisible()
    expect(picker('Group')).toBeNull()
  }
})

describe('with a variant picked', () => {
  beforeEach(async () => {
    sandbox.fail({path: MP_GROUP_LIST, body: listing('Berlian')})
    sandbox.fail({path: MP_GROUP_VARIANT, body: listing('86 Berlian')})
    await render(<ListingFilterPanel />)
    await openPanel()
    // The picks go from the top picker down, as a pick decides which lists are asked for next: the
    // variants, for example, come after the group.
    await pick('Kategori', 'Top Up')
    await pick('Brand', 'Mobara Arena')
    await pick('Server', 'Indonesia')
    await pick('Group', 'Berlian')
    await pick('Variant', '86 Berlian')
    await press('Terapkan')
  })
  afterEach(answersArrive)

  test('a panel that is drawn anew shows the same pickers', async () => {
    // A new key discards the old panel together with its draft, so the pickers can only come back
    // from what was kept outside the component.
    await screen.rerender(<ListingFilterPanel key="anew" />)
    await openPanel()
    expect(await screen.findByLabelText('Variant: 86 Berlian')).toBeVisible()
  })

  test('another category takes the applied server back at once', async () => {
    await openPanel()
    await pick('Kategori', 'Voucher')
    // The new category is still a draft, hence "Top Up" remains applied, while the server has gone
    // back to its default without a press on "Terapkan".
    expect(applied()).toMatchObject({server: DEFAULT_FILTERS.server, category: {name: 'Top Up'}})
  })
})

test('a variant whose list a server has emptied is not applied', async () => {
  sandbox.fail({path: MP_GROUP_VARIANT, body: listing()})
  sandbox.fail({path: MP_GROUP_VARIANT, query: {serverid: '202'}, body: listing('86 Berlian')})
  await render(<ListingFilterPanel brand_id="101" />)
  await openPanel()
  await pick('Server', 'Indonesia')
  await pick('Variant', '86 Berlian')
  // Changing the server leaves the picked variant in the draft. The list for "Global" is empty,
  // though, so the variant picker disappears and applying has to put the variant back to its
  // default.
  await pick('Server', 'Global')
  await answersArrive()
  await press('Terapkan')

  expect(applied()).toMatchObject({server: {name: 'Global'}, variant: DEFAULT_FILTERS.variant})
})
