/*
 * Checks the chips that the filter sheet offers, written as one line of text per section. One
 * table covers the order and number of brand chips, the other which delivery chips appear for a
 * tab and the remote switches.
 */
import {DEFAULT_FILTERS} from '../rules'
import type {TabParams} from './rules'
import {sheetSections, type Sheet} from './sheetSections'

/**
 * Seven brands, two more than the sheet shows at first.
 */
const brands = [...'abcdefg'].map(id => ({id, name: id}))

/** The chips of one section; a star marks the selected ones. */
function chipsOf(title: string, sheet: Partial<Sheet>) {
  // `sheet` is spread last, so a test names only the values it cares about.
  const sections = sheetSections({
    tab: {categoryId: '1'},
    pending: DEFAULT_FILTERS,
    brands,
    servers: [],
    allows: {instant: true, kilat: true},
    onChange: () => {},
    ...sheet,
  })
  const chips = sections.find(section => section.title === title)?.options ?? []
  return chips.map(({text, selected}) => (selected ? `*${text}` : text)).join(', ')
}

// "0" means no brand is chosen. Brand "g" lies past the limit, so it moves to the front and pushes
// "e" out.
test.each([
  ['0', 'a, b, c, d, e'],
  ['c', '*c, a, b, d, e'],
  ['g', '*g, a, b, c, d'],
])('with brand %s chosen the five chips are %s', (id, chips) => {
  expect(chipsOf('Brand', {pending: {...DEFAULT_FILTERS, brand: {id, name: id}}})).toBe(chips)
})

// The starred rows are pages that fix the kind of delivery: their chip is selected although
// `pending` still holds "0".
test.each<[TabParams, Partial<Sheet['allows']>, string]>([
  [{categoryId: '0'}, {}, 'Proses Kilat, Instant'],
  [{categoryId: '3'}, {kilat: false}, 'Instant'],
  [{categoryId: '3'}, {instant: false}, 'Proses Kilat'],
  [{categoryId: '1'}, {}, 'Proses Kilat'],
  [{categoryId: '3', isInstant: true}, {}, '*Instant'],
  [{categoryId: '0', isKilat: true}, {}, '*Proses Kilat'],
])('tab %j with the switches %j offers %s', (tab, switches, chips) => {
  const allows = {instant: true, kilat: true, ...switches}
  expect(chipsOf('Jenis Pengiriman', {tab, allows})).toBe(chips)
})
