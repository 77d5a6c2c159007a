// Written by `npm run pictures` from scripts/pictures/manifest. Do not edit.
import {iconsAToL} from './images/iconsAToL'
import {iconsMToZ} from './images/iconsMToZ'
import {illustrations} from './images/illustrations'

export type ImageKey = keyof (typeof iconsAToL & typeof iconsMToZ & typeof illustrations)

/** What the bundler gives for a picture file; every image component takes it as its source. */
type PictureReference = number

/** Two empty entries mark where each group of keys begins. */
type GroupMarks = Record<'icons' | 'illustrations', ''>

/** Every picture that the app carries with it. */
export const images: Readonly<Record<ImageKey, PictureReference> & GroupMarks> = {
  icons: '',
  ...iconsAToL,
  ...iconsMToZ,
  illustrations: '',
  ...illustrations,
}
