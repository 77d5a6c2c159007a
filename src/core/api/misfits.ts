import {inspector} from '@/platform/inspector/inspector'

import type {Shape} from './shape'

/**
 * A part of an answer that didn't fit its shape. Its value is left out, since it may be private.
 */
export type Misfit = {
  /** Its path in the answer: "data[].price". */
  place: string
  /** What the server sent instead, in a word or two: "missing", "a list". */
  came: string
  /** The record needs this part, so the whole record is left out. */
  isNeeded: boolean
}

/**
 * Reads one part of an answer by its shape. In development, `misfits` collects what doesn't fit.
 */
export function readPart<Value>(
  shape: Shape<Value>,
  sent: unknown,
  place: string,
  misfits?: Misfit[],
) {
  if (!__DEV__ || !misfits) return shape.read(sent)

  const inside: Misfit[] = []
  const value = shape.read(sent, inside)
  const isExplained = inside.some(misfit => misfit.isNeeded)
  if (value === undefined && !isExplained && !isNormal(shape, sent)) {
    inside.push({place: '', came: kindOf(sent), isNeeded: !shape.fallback})
  }
  for (const misfit of inside) misfits.push({...misfit, place: place + misfit.place})
  return value
}

/** An unreadable value may be normal: the server has several ways to write "nothing". */
const isNormal = ({fallback, mayBeMissing}: Shape<unknown>, sent: unknown) =>
  sent === undefined ? mayBeMissing : fallback && isNothing(sent)

export const isNothing = (sent: unknown) =>
  sent === null || sent === '' || (typeof sent === 'object' && Object.keys(sent).length === 0)

function kindOf(sent: unknown) {
  if (sent === undefined) return 'missing'
  if (isNothing(sent)) return 'empty'
  if (typeof sent !== 'object') return `a ${typeof sent}`
  return Array.isArray(sent) ? 'a list' : 'a record'
}

/**
 * Warns developers in the console about parts of an answer that don't have the expected type. In
 * the app, nobody would notice that these are left out.
 */
export function tellMisfits(path: string, misfits: Misfit[]) {
  const faults = misfits.map(
    ({place, came, isNeeded}) =>
      `${place} is ${came}${isNeeded ? ', so its record is left out' : ''}`,
  )
  inspector.warnOnce(`The answer of ${path.split('?')[0]} does not fit`, faults)
}
