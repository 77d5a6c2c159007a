import type {Picture} from './manifest/pictures.ts'

const NOTICE = '// Written by `npm run pictures` from scripts/pictures/manifest. Do not edit.'

const REGISTRY = `${NOTICE}
import {iconsAToL} from './images/iconsAToL'
import {iconsMToZ} from './images/iconsMToZ'
import {illustrations} from './images/illustrations'

export type ImageKey = keyof (typeof iconsAToL & typeof iconsMToZ & typeof illustrations)

/** What the bundler gives for a picture file; every image component takes it as its source. */
type PictureReference = number

/** Two empty entries mark where each group of keys begins. */
type GroupMarks = Record<'icons' | 'illustrations', ''>

type Images = Readonly<Record<ImageKey, PictureReference> & GroupMarks>

const lookUps: Record<keyof Images, () => unknown> = {
  icons: () => '',
  ...iconsAToL,
  ...iconsMToZ,
  illustrations: () => '',
  ...illustrations,
}

/** Every picture that the app carries with it. A file is looked up when it is used, not at the start. */
export const images = new Proxy(lookUps, {
  get: (table, key) => table[key as keyof Images]?.(),
}) as unknown as Images
`

function tableOf(key: string, {group}: Picture) {
  if (group === 'illustrations') return group
  return key.replace(/^icon/, '').toUpperCase() < 'M' ? 'iconsAToL' : 'iconsMToZ'
}

/**
 * The source code of `images.ts`, which lists the app's pictures, and of the files that it imports.
 * By their path below `src/ui/theme/`.
 */
export function registryFiles(pictures: Picture[]): Record<string, string> {
  const rows = pictures
    .flatMap(picture => picture.keys.map(key => ({key, picture})))
    .sort((a, b) => a.key.localeCompare(b.key, 'en'))
  const files: Record<string, string> = {'images.ts': REGISTRY}

  for (const [table, members] of Map.groupBy(rows, row => tableOf(row.key, row.picture))) {
    // `require` leaves less code in the bundle than an import of each file would.
    const lines = members.map(
      ({key, picture}) => `  ${key}: () => require('../../../../assets/${picture.path}'),\n`,
    )
    files[`images/${table}.ts`] = `${NOTICE}\nexport const ${table} = {\n${lines.join('')}}\n`
  }
  return files
}
