import {toNumberOnly} from '@/core/format/money'

export const MIN_PRICE = 100

/** Longer numbers would lose digits on their way through `Number`. */
const MOST_DIGITS = 15

/** What counts of the text in a price or stock field. */
export const digitsIn = (text: string) => toNumberOnly(text).slice(0, MOST_DIGITS)
