import {timeFormat, toDateFromNow} from '@/core/format/relativeTime'

export const postAge = (created: string) => toDateFromNow(created, false, timeFormat(created))

/**
 * The fewest letters that fill a line, with large type and long words: about half of the usual
 * number.
 */
const FEWEST_LETTERS_IN_LINE = 20

/**
 * A cheap estimate that saves measuring: false only for a text that surely fits into `maxLines`.
 */
export function mayExceedLines(text: string, maxLines: number) {
  const linesOf = (paragraph: string) => Math.ceil(paragraph.length / FEWEST_LETTERS_IN_LINE) || 1
  return text.split('\n').reduce((lines, paragraph) => lines + linesOf(paragraph), 0) > maxLines
}

/** `places` are indexes of photos, and `height` is a share of the grid's width. */
export type PhotoRow = {places: number[]; height: number}

const TALL = 0.5625

const PHOTO_ROWS: Record<number, PhotoRow[]> = {
  1: [{places: [0], height: TALL}],
  2: [{places: [0, 1], height: TALL}],
  3: [
    {places: [0], height: TALL},
    {places: [1, 2], height: 0.3025},
  ],
  4: [
    {places: [0], height: TALL},
    {places: [1, 2, 3], height: 0.3125},
  ],
  5: [
    {places: [0, 1], height: TALL},
    {places: [2, 3, 4], height: 0.3125},
  ],
}

/** A post can't have more than five photos, so there are no rows for more. */
export const photoRowsOf = (count: number) => PHOTO_ROWS[count] ?? []
