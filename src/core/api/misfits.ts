import {inspector} from '@/platform/inspector/inspector'

import type {Shape} from './shape'

/** A part of an answer that did not fit its shape. Values are never kept. */
export type Misfit = {
  /** What leads to it from the whole answer: "data[].price". */
  place: string
  /** What stood there, in a word. */
  came: string
  /** It was needed: what it belongs to is left out too. */
  isNeeded: boolean
}

/** Reads one part of an answer. In development, whoever hands in a list of misfits gets its own. */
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

/** The server has several ways to say "nothing", but it names the field all the same. */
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

/** Shapes mend in silence, and a screen shows a blank: this tells whoever connects a server why. */
export function tellMisfits(path: string, misfits: Misfit[]) {
  const faults = misfits.map(
    ({place, came, isNeeded}) =>
      `${place} is ${came}${isNeeded ? ', so its record is left out' : ''}`,
  )
  inspector.warnOnce(`The answer of ${path.split('?')[0]} does not fit`, faults)
}
