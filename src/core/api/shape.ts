import {isRecord} from '@/platform/common/json'

import {readPart, type Misfit} from './misfits'

/**
 * What an answer should look like. Reading corrects what the server has sent, so screens can trust
 * the type.
 */
export type Shape<Value> = {
  /** Converts what the server sent. Undefined if it doesn't fit. */
  read: (sent: unknown, misfits?: Misfit[]) => Value | undefined
  /**
   * Gives the value to use when a field can't be read. Without a fallback, the whole record is left
   * out.
   */
  fallback?: () => Value
  /** Only some records have this field, so the console doesn't report it as missing. */
  mayBeMissing?: boolean
}

/** The type of what a shape reads: `type Profile = Shaped<typeof profileShape>`. */
export type Shaped<Of> = Of extends Shape<infer Value> ? Value : never

function readText(sent: unknown) {
  if (typeof sent === 'string') return sent
  return typeof sent === 'number' ? String(sent) : undefined
}

function readNumber(sent: unknown) {
  const value = typeof sent === 'string' && sent.trim() ? Number(sent) : sent
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined
}

/** A number is converted, and anything else that is no text becomes "". */
export const text: Shape<string> = {read: readText, fallback: () => ''}

/** A required text: a row without it is left out. */
export const id: Shape<string> = {read: sent => readText(sent) || undefined}

/** The id of something that may not exist. The server then sends 0, which becomes "". */
export const idOrNone: Shape<string> = {
  read: sent => (readText(sent) === '0' ? '' : readText(sent)),
  fallback: () => '',
}

/** "12" becomes 12, and "abc" or null becomes 0. */
export const number: Shape<number> = {read: readNumber, fallback: () => 0}

export type SentFlag = boolean | number | string | null | undefined

/** A "yes" or "no", left as the server sent it, for rules that tell 1 from "1". */
export const flag: Shape<SentFlag> = {
  read: sent => (typeof sent === 'object' && sent !== null ? undefined : (sent as SentFlag)),
  fallback: () => undefined,
}

/** The server writes "no" as false, 0, "0", "false", "" or null. */
export const isYes = (sent: SentFlag) => Boolean(sent) && sent !== '0' && sent !== 'false'

/** Like `flag`, but converted to a boolean. */
export const yesNo: Shape<boolean> = {
  read(sent) {
    const answer = flag.read(sent)
    return answer === undefined ? undefined : isYes(answer)
  },
  fallback: () => false,
}

/**
 * Null or an unreadable value becomes undefined. If only some records have the field, wrap the
 * result in `sometimes`.
 */
export const optional = <Value>({read}: Shape<Value>): Shape<Value | undefined> => ({
  read,
  fallback: () => undefined,
})

export const optionalText = optional(text)

/** For a field that only some records have: the console does not report it as missing. */
export const sometimes = <Value>(shape: Shape<Value>): Shape<Value> => ({
  ...shape,
  mayBeMissing: true,
})

/**
 * Items that can't be read are left out. If the server sends no list, the result is an empty one.
 */
export const list = <Item>(item: Shape<Item>): Shape<Item[]> => ({
  read: (sent, misfits) =>
    Array.isArray(sent)
      ? sent.map(one => readPart(item, one, '[]', misfits)).filter(one => one !== undefined)
      : undefined,
  fallback: () => [],
})

/** Reads a value with the first of these shapes that fits. */
export const either = <Shapes extends Shape<unknown>[]>(...shapes: Shapes) =>
  ({
    read(sent, misfits) {
      const tries: Misfit[] = []
      for (const shape of shapes) {
        const own: Misfit[] = []
        const value = shape.read(sent, misfits && own)
        if (value !== undefined) {
          misfits?.push(...own)
          return value
        }
        tries.push(...own)
      }
      misfits?.push(...tries)
    },
    fallback: shapes[0]?.fallback,
  }) as Shape<Shaped<Shapes[number]>>

/** Accepts only these texts. In a `type` field, this lets `either` choose the right shape. */
export const oneOf = <const Text extends string>(...texts: Text[]): Shape<Text> => ({
  read: sent => texts.find(one => one === sent),
})

type Fields = Record<string, Shape<unknown>>
type OptionalNames<Of> = {
  [Name in keyof Of]: undefined extends Shaped<Of[Name]> ? Name : never
}[keyof Of]
type Flat<Of> = {[Name in keyof Of]: Of[Name]}
export type RecordOf<Of> = Flat<
  {[Name in Exclude<keyof Of, OptionalNames<Of>>]: Shaped<Of[Name]>} & {
    [Name in OptionalNames<Of>]?: Shaped<Of[Name]>
  }
>

/** Without a required inner record, the outer one can't be read either. */
export function record<Of extends Fields>(fields: Of): Shape<RecordOf<Of>> {
  const named = Object.entries(fields)

  function read(sent: unknown, misfits?: Misfit[]) {
    if (!isRecord(sent) || isEmpty(sent)) return undefined
    // Fields that the type doesn't name are kept too.
    const shaped = {...sent}
    for (const [name, field] of named) {
      let value = readPart(field, sent[name], `.${name}`, misfits)
      if (value === undefined) {
        if (!field.fallback) return undefined
        value = field.fallback()
      }
      if (value !== sent[name]) shaped[name] = value
    }
    return shaped as RecordOf<Of>
  }

  return {read}
}

function isEmpty(sent: object) {
  for (const _name in sent) return false
  return true
}

/** Many fields of one shape: `record({id, ...each(text, 'name', 'city')})`. */
export const each = <Value, const Name extends string>(shape: Shape<Value>, ...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, shape])) as Record<Name, Shape<Value>>
