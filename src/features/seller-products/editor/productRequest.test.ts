/*
 * Checks how a draft turns into the fields of a request, how it is merged with goods that changed
 * on the server meanwhile, and whether a typed description survives its trip through HTML. Drafts
 * are built by `draftWith` from a few sample variations. `lines` flattens the fields into strings
 * in an array, so that a comparison covers their order too, which comparing objects would not.
 */
import {pickedPhoto} from '@/testing/pickedPhoto'
import {htmlToText} from '@/ui/html/htmlToText'

import {draftOf, EMPTY_DRAFT, typedHtml, withNewestProduct} from './draft'
import {addFields, updateFields} from './productRequest'
import type {CompleteDraft, VariationEntry} from './types'
import {savedEntry, valuesOf, type VariationValues} from './variation/rules'

const choice = (id: string) => ({id, name: ''})
const picked = (uri: string) => ({name: uri, file: {...pickedPhoto, uri}})
/**
 * A saved picture has a URL string as its `file`, where a picked one has a file object. Only
 * picked ones are uploaded.
 */
const stored = {name: '41', file: 'https://contoh.test/a.png'}

/**
 * The leading zeros tell the two requests apart: adding sends '0500' and '07' untouched, updating
 * converts them to 500 and 7.
 */
const plain: VariationEntry = {
  name: 'Kecil',
  checked: true,
  image: [],
  instant: false,
  tenMinutes: true,
  price: '0500',
  stock: '07',
  voucher: [],
}

/**
 * The id and the removed pictures are set for the add test as well, where the exact comparison
 * shows that `addFields` leaves them out.
 */
const draftWith = (...variations: VariationEntry[]): CompleteDraft => ({
  ...EMPTY_DRAFT,
  productId: '9',
  name: 'Berlian',
  description: '<p>Cepat</p>',
  placement: {category: choice('1'), brand: choice('2'), server: choice('3'), group: choice('4')},
  variations,
  variationNames: variations.map(({name}) => name),
  deletedImages: ['43', '42'],
})

/**
 * A picture is printed as its uri. `null` has no uri and falls back to itself, giving "null",
 * while an empty string stays empty.
 */
const lines = (fields: object) =>
  Object.entries(fields).map(([name, value]) => `${name}=${value?.uri ?? value}`)

const PRODUCT = ['name=Berlian', 'description=<p>Cepat</p>']
const PLACE = ['category=1', 'brand=2', 'server=3', 'group=4']

test('a new product goes out as it was typed, in the order of the server', () => {
  expect(lines(addFields(draftWith({...plain, image: [picked('file:///a.jpg')]})))).toEqual([
    ...PRODUCT,
    ...PLACE,
    'variationname[0]=0',
    'variationother[0]=Kecil',
    'variationprice[0]=0500',
    'variationstock[0]=07',
    'variationvoucherstatus[0]=0',
    'variationinstantstatus[0]=0',
    'variationtenminstatus[0]=1',
    'foto_produk[0][0]=file:///a.jpg',
    'variationinstantvouchers[0]=',
  ])
})

const loadedGoods = {
  variation_id: '7',
  variation_name: 'Kecil',
  variation_price: '500',
  variation_stock: '2',
  variation_instant_status: 'Aktif',
  variation_tenmin_status: 'Aktif',
  variation_code: ['AAAAA', 'BBBBB'],
  is_kilat_status_updatable: '1',
  product_image: [],
}
/**
 * The same variation after a change elsewhere: another price and stock, and both features switched
 * off.
 */
const newestGoods = {
  ...loadedGoods,
  variation_price: '900',
  variation_stock: '4',
  variation_instant_status: '',
  variation_tenmin_status: '',
}
const newest = {price: '900', stock: '4', instant: false, tenMinutes: false}

// In the last case the typed stock equals the loaded '2', yet '2' must be sent and not the newest
// '4', because the seller switched Instant off and entered the stock anew.
test.each<[string, Partial<VariationValues>, Partial<VariationEntry>]>([
  ['nothing', {}, newest],
  ['the price', {price: '700'}, {...newest, price: '700'}],
  ['Instant, and typed an equal stock', {instant: false, stock: '2'}, {...newest, stock: '2'}],
])(
  'of goods that were changed elsewhere, a seller who changed %s sends only that',
  (_, edit, sent) => {
    const texts = {id: '9', name: '', description: '', category_id: '', category_name: ''}
    const product = {...texts, brand_id: '', server_id: '', group_id: ''}
    // `draftOf` remembers the loaded values, which lets `withNewestProduct` tell the seller's
    // edits from values that are merely out of date.
    const [item] = draftOf({...product, data_variant: [loadedGoods]}).variations
    const edited = savedEntry({item, values: {...valuesOf(item), ...edit}, codes: []})
    const changed = withNewestProduct({...product, data_variant: [newestGoods]}, draftWith(edited))
    // Compares just the four goods fields, but also requires that there is exactly one variation.
    expect(changed.variations).toMatchObject([sent])
  },
)

// HTML reads some entities even without a semicolon: unescaped, "&region" would turn into "®ion"
// and "&GTA" into ">A". Entities typed by the seller must come back literally too.
test.each(['PUBG&GTA', '?game=ml&region=id', 'R&D & <ID>', '&amp; &lt;b> &#38;'])(
  'the description "%s" is read as it was typed',
  text => expect(htmlToText(typedHtml(text))).toBe(text),
)

// The picked picture is the third of the three slots but gets index 0, because saved ones are
// filtered out before numbering.
test('an update sends numbers, counts only the new pictures and ends with the removed ones', () => {
  const image = [stored, stored, picked('file:///a.jpg')]
  const instant = {...plain, image, instant: true, tenMinutes: false, voucher: ['AAAAA', 'BBBBB']}
  expect(lines(updateFields(draftWith(instant)))).toEqual([
    'productid=9',
    ...PRODUCT,
    ...PLACE,
    'preorder=0',
    'status=1',
    'variationname[0]=0',
    'variationother[0]=Kecil',
    'variationprice[0]=500',
    'variationstock[0]=7',
    'variationgrosirmin[0]=null',
    'variationgrosir[0]=null',
    'variationvoucherstatus[0]=1',
    'variationinstantstatus[0]=1',
    'variationtenminstatus[0]=0',
    'foto_produk[0][0]=file:///a.jpg',
    'variationinstantvouchers[0][0]=AAAAA',
    'variationinstantvouchers[0][1]=BBBBB',
    'deletedimage[0]=43',
    'deletedimage[1]=42',
  ])
})

// The extension keeps its case and is taken after the last dot, so the dot in the folder "a.b"
// does no harm. Without an extension the type is just "image". A blob URL gives way to the picked
// file's own name.
test.each([
  ['file:///a.b/c.JPG', 'file:///a.b/c.JPG', 'image/JPG'],
  ['content://media/7', 'content://media/7', 'image'],
  ['blob:http://contoh.test/7', 'foto.jpg', 'image/jpg'],
])('the picture %s travels as %s, of the type %s', (uri, name, type) => {
  // The first variation has no picture, so the file must appear under index 1, that of its own
  // variation.
  const fields = addFields(draftWith(plain, {...plain, image: [picked(uri)]}))
  expect(fields['foto_produk[1][0]']).toEqual({uri, name, type})
})
