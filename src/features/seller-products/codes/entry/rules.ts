import {failureMessage, type Answer} from '@/core/api/envelope'

const SHORTEST_CODE = 5
const LONGEST_CODE = 77
const MOST_CODES = 100

const DROPPED_WARNING = 'Terdapat kode yang sama atau melebihi batas, kode sudah dihapus.'
const TOO_MANY_WARNING = 'Terdapat kode yang dihapus karena melebihi 100 kode'

export type TypedCodes = {
  /** Without repeats, in the order in which they were typed. */
  codes: string[]
  /** Counts all typed lines, also blank ones and those too short for a code. */
  lineCount: number
  hasRepeats: boolean
}

/** The codes that passed a check. `warning` tells the seller about dropped codes, or is "". */
export type CheckedCodes = {codes: string[]; warning: string}

export const withoutRepeats = (codes: string[]) => [...new Set(codes)]

/**
 * Removes characters such as a zero-width space, which come from pasting. With them, a code looks
 * right but doesn't work.
 */
export const withoutInvisible = (typed: string) => typed.replace(/\p{Cf}/gu, '')

/** Reads one code from each line. Blanks inside a line come from pasting and are removed. */
export function readTypedCodes(typed: string): TypedCodes {
  const lines = withoutInvisible(typed).split('\n')
  const kept = lines
    .map(line => line.replace(/\s/g, ''))
    .filter(code => code.length >= SHORTEST_CODE)
  const codes = withoutRepeats(kept)
  return {codes, lineCount: lines.length, hasRepeats: codes.length < kept.length}
}

export function checkAgainstList(typed: TypedCodes, listed: string[]): CheckedCodes {
  const known = new Set(listed)
  const codes = typed.codes
    .filter(code => !known.has(code) && code.length <= LONGEST_CODE)
    .slice(0, MOST_CODES)
  const hasDropped = typed.hasRepeats || codes.length < typed.codes.length
  return {codes, warning: hasDropped ? DROPPED_WARNING : ''}
}

/** Reads the server's duplicate check, which returns the codes that can be saved. */
export function readServerCheck(answer: Answer<string[]>, lineCount: number): CheckedCodes {
  const codes = answer?.data
  if (!codes) return {codes: [], warning: failureMessage(answer)}
  if (codes.length > MOST_CODES) {
    return {codes: codes.slice(0, MOST_CODES), warning: TOO_MANY_WARNING}
  }
  return {codes, warning: lineCount > codes.length ? (answer.message ?? '') : ''}
}
