// Written by `npm run pictures` from scripts/pictures/manifest. Do not edit.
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
