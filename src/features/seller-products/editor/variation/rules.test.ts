/*
 * Checks the variation rules as plain functions, without drawing a form. The cases start from
 * `plain`, an entry that can be saved, or from its Instant variants, and change only what is being
 * tested. `factsOf` gives the facts of an untouched form, to which a case adds codes or a count.
 */
import {EMPTY_DRAFT} from '../draft'
import type {VariationEntry} from '../types'
import {
  canSave,
  cancelledEntry,
  codeWarningOf,
  nameProblemOf,
  stockOf,
  valuesOf,
  withInstant,
} from './rules'
import type {VariationFacts, VariationValues} from './rules'

/**
 * `checked` makes the name count as a typed one. The price is the lowest that passes, as '99'
 * fails below.
 */
const plain: VariationEntry = {
  name: 'Kecil',
  checked: true,
  image: [{name: '41', file: 'https://contoh.test/a.png'}],
  instant: false,
  tenMinutes: false,
  price: '100',
  stock: '9',
  voucher: [],
}
const instant = {...plain, instant: true}
/**
 * The id makes an entry count as stored, and only then does `stockOf` look at the count.
 */
const storedInstant = {...instant, id: '7'}
const codes = ['AAAAA', 'BBBBB']

const factsOf = (item: VariationEntry, more?: Partial<VariationFacts>): VariationFacts => ({
  item,
  values: valuesOf(item),
  codes: [],
  ...more,
})

// With two codes loaded and a count of 3, the field shows 2 but 3 is sent. Once the codes have
// been managed, the loaded list may be old, so both are 3. A count of 0 is a known count, and must
// not fall back to the stored '9'.
test.each<[string, VariationFacts, shown: string, saved: string]>([
  ['typed', factsOf(plain, {codes, count: 3}), '9', '9'],
  ['of codes on the phone', factsOf(instant, {codes}), '2', '2'],
  ['whose codes were all removed', factsOf(instant), '', ''],
  ['stored and not counted', factsOf(storedInstant), '9', '9'],
  ['counted as sold out', factsOf(storedInstant, {count: 0}), '0', '0'],
  ['loaded with its codes', factsOf(storedInstant, {codes, count: 3}), '2', '3'],
  ['restocked', factsOf(storedInstant, {codes, count: 3, hasManagedCodes: true}), '3', '3'],
])('a stock that is %s', (_, facts, shown, saved) => expect(stockOf(facts)).toEqual({shown, saved}))

// `plain` is not Instant, so switching on empties the stock. Switching off matches the entry
// again, and its '9' returns.
test('a typed stock gives way to Instant, and comes back without it', () => {
  const on = withInstant(valuesOf(plain), true, plain)
  expect([on.stock, withInstant(on, false, plain).stock]).toEqual(['', '9'])
})

// '00' fails because the stock is compared as a number. Only the name of the current mode counts,
// so a picked name doesn't help while `checked` is true. Instant without codes has no stock,
// whatever was typed.
test.each<[Partial<VariationValues>, boolean]>([
  [{}, true],
  [{price: '99'}, false],
  [{stock: '00'}, false],
  [{image: []}, false],
  [{typedName: '', pickedName: {id: '1', name: 'Besar'}}, false],
  [{checked: false}, false],
  [{checked: false, pickedName: {id: '1', name: 'Besar'}}, true],
  [{instant: true}, false],
])('with %j a variation can be saved: %s', (change, expected) =>
  expect(canSave({values: {...valuesOf(plain), ...change}, codes: []})).toBe(expected),
)

test('a new variation needs another name than those that the form already has', () => {
  const draft = {...EMPTY_DRAFT, variations: [plain]}
  expect(nameProblemOf(valuesOf(plain), draft)).toMatch('sudah punya')
  expect(nameProblemOf({...valuesOf(plain), typedName: 'Besar'}, draft)).toBeUndefined()
})

// The price of '777' must be lost, while the two codes stay and set the stock to '2'. Undefined
// means that there is nothing to write.
test('a cancel keeps only the codes, and only of what was and is Instant', () => {
  const values = {...valuesOf(instant), price: '777'}
  expect(cancelledEntry({item: instant, values, codes})).toEqual({
    ...instant,
    voucher: codes,
    stock: '2',
  })
  expect(cancelledEntry({item: plain, values, codes})).toBeUndefined()
  expect(cancelledEntry({item: instant, values: valuesOf(plain), codes})).toBeUndefined()
})

test('codes run low from four down', () =>
  expect(['', '1', '4', '5'].map(codeWarningOf)).toEqual([
    'none left',
    'few left',
    'few left',
    undefined,
  ]))
