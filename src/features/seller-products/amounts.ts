import {toNumberOnly} from '@/core/format/money'

export const MIN_PRICE = 100

/** `Number` rounds longer numbers. */
const MOST_DIGITS = 15

export const digitsIn = (text: string) => toNumberOnly(text).slice(0, MOST_DIGITS)
