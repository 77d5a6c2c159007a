/*
 * Reads the form with which a seller adds or changes a product, and refuses it if a field doesn't
 * fit. `readProduct` takes the texts, then each variation with the fields that carry its index,
 * and has `placeOf` check that category, brand, server and group belong together.
 */
import type {Upload} from '../../frame/body.ts'
import {refuse} from '../../frame/envelope.ts'
import type {Form} from '../../frame/lists.ts'
import {placeOf} from './places.ts'

export type PostedVariation = ReturnType<typeof readVariation>

export function readChoice(form: Form, name: string, ...choices: string[]) {
  const value = form.text(name)
  // With the choices "0" and "1", the message ends in: must be "0" or "1".
  if (!choices.includes(value)) refuse(`Field "${name}" must be "${choices.join('" or "')}"`, 400)
  return value
}

function readAmount(form: Form, name: string) {
  const digits = form.text(name)
  // Signs, decimal points and an empty text are refused, while leading zeros are dropped: "007"
  // becomes 7.
  return /^\d+$/.test(digits) ? Number(digits) : refuse(`Field "${name}" must be digits`, 400)
}

/** The app makes a picture's type from its file extension, so it may send "image/jpg". */
const withProperType = (picture: Upload) => ({
  ...picture,
  type: picture.type.toLowerCase().replace(/jpg$/, 'jpeg'),
})

function readVariation(form: Form, name: string, i: number) {
  const instant = readChoice(form, `variationinstantstatus[${i}]`, '0', '1')
  // Must repeat the Instant status, so "1" with "0" is refused.
  readChoice(form, `variationvoucherstatus[${i}]`, instant)
  // The name field must be "0", because the actual name comes from `variationother`.
  readChoice(form, `variationname[${i}]`, '0')
  const codes = form.texts(`variationinstantvouchers[${i}]`)
  // Without a list of codes, the field must still be there as a single empty text.
  if (codes.length === 0) readChoice(form, `variationinstantvouchers[${i}]`, '')

  return {
    name,
    price: readAmount(form, `variationprice[${i}]`),
    stock: readAmount(form, `variationstock[${i}]`),
    isInstant: instant === '1',
    isKilat: readChoice(form, `variationtenminstatus[${i}]`, '0', '1') === '1',
    uploads: form.files(`foto_produk[${i}]`).map(withProperType),
    codes,
  }
}

/** Reads the fields that new and changed products have in common. */
export function readProduct(form: Form) {
  const texts = {name: form.text('name'), description: form.text('description')}
  // A name's position in the list is the index of its other fields: the second name goes with
  // `variationprice[1]`.
  const variations = form.texts('variationother').map((name, i) => readVariation(form, name, i))
  const place = placeOf({
    category: form.text('category'),
    brand: form.text('brand'),
    server: form.text('server'),
    group: form.text('group'),
  })
  // Spaces alone don't count as a text, but the texts are passed on untrimmed.
  if (!texts.name.trim() || !texts.description.trim()) refuse('Nama dan deskripsi wajib diisi')
  if (variations.length === 0) refuse('Produk harus memiliki minimal satu variasi')
  return {texts, place, variations}
}
