import {appendFile} from './appendFile'
import type {UploadFile} from './envelope'

type Plain = string | number | boolean | null | undefined

/** The fields of a query or of a URL-encoded body, sent in the order in which they are written. */
export type PlainFields = Record<string, Plain>
/** A list is sent as several fields of the same name. Null is sent as the text "null". */
export type FormFields = Record<string, Plain | UploadFile | (Plain | UploadFile)[]>

const isFile = (value: Plain | UploadFile): value is UploadFile =>
  typeof value === 'object' && value !== null

export const carriesFile = (fields: FormFields) => Object.values(fields).flat().some(isFile)

/** `numbered('code', ['a', 'b'])` gives the fields "code[0]" and "code[1]". */
export const numbered = <Value>(name: string, values: Value[]) =>
  Object.fromEntries(values.map((value, index) => [`${name}[${index}]`, value]))

/** "name=value" pairs, percent-encoded. Null and undefined are sent as an empty text. */
export const encodeFields = (fields: PlainFields) =>
  Object.entries(fields)
    .map(([name, value]) => `${encodeText(name)}=${encodeText(String(value ?? ''))}`)
    .join('&')

/** A text that was cut may end in half an emoji, for which `encodeURIComponent` throws. */
const encodeText = (text: string) =>
  encodeURIComponent(
    text.replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]|[\uD800-\uDFFF]/g, unit =>
      unit.length === 2 ? unit : '\uFFFD',
    ),
  )

/**
 * Encodes one segment of a path. "." and ".." become empty, since they would change the path even
 * when encoded.
 */
export const encodeSegment = (text: string) => (/^\.\.?$/.test(text) ? '' : encodeText(text))

export function buildUrl(path: string, query?: PlainFields) {
  const rootedPath = `/${path.replace(/^\.?\//, '')}`
  return query ? `${rootedPath}?${encodeFields(query)}` : rootedPath
}

export async function buildForm(fields: FormFields) {
  const form = new FormData()
  for (const [name, values] of Object.entries(fields)) {
    const items = [values].flat()
    for (const value of items.length > 0 ? items : ['']) {
      if (isFile(value)) await appendFile(form, name, value)
      else form.append(name, value === undefined ? '' : String(value))
    }
  }
  return form
}
