/** Writes the fonts for browsers, which contain only Latin letters. Phones use the whole fonts. */
import {glob, mkdir, readFile, writeFile} from 'node:fs/promises'
import path from 'node:path'
import subsetFont from 'subset-font'

const fonts = path.resolve(import.meta.dirname, '../assets/fonts')

/**
 * Includes both ends: `range(0x20, 0x7e)` gives 95 characters, from the space to the tilde.
 */
const range = (first, last) =>
  String.fromCodePoint(...Array.from({length: last - first + 1}, (_, step) => first + step))

/**
 * Any character not listed here is left out of the browser fonts. The gap between the ranges holds
 * only control characters.
 */
const LETTERS = range(0x20, 0x7e) + range(0xa0, 0xff) + '–—‘’“”•…‹›€™−'

await mkdir(path.join(fonts, 'web'), {recursive: true})
for await (const file of glob('*.ttf', {cwd: fonts})) {
  const face = await readFile(path.join(fonts, file))
  const subset = await subsetFont(face, LETTERS, {targetFormat: 'woff2', noHinting: true})
  await writeFile(path.join(fonts, 'web', file.replace('.ttf', '.woff2')), subset)
}
