/*
 * Joins the topic tables into one flat list that pairs each drawing with its keys, file path and
 * group. Folder and group are passed separately, so layouts and loose icons count as illustrations
 * though their files lie in other folders.
 */
import type {Drawing} from '../drawings/svg.ts'
import {account} from './account.ts'
import {commerce} from './commerce.ts'
import {controls} from './controls.ts'
import {aliases, fileNames} from './fileNames.ts'
import {compressedIllustrations, illustrations} from './illustrations.ts'
import {layouts, looseIcons} from './layouts.ts'
import {navigation} from './navigation.ts'
import {social} from './social.ts'

export interface Picture {
  keys: string[]
  /** The file's path below `assets/`. */
  path: string
  /** The group in which `src/ui/theme/images.ts` lists the picture. */
  group: 'icons' | 'illustrations'
  drawing: Drawing
}

function place(group: Picture['group'], folder: string, ...topics: Record<string, Drawing>[]) {
  return topics.flatMap(Object.entries).map(([key, drawing]): Picture => ({
    keys: [key, ...Object.keys(aliases).filter(alias => aliases[alias] === key)],
    path: `${folder}/${fileNames[key] ?? key}.png`,
    group,
    drawing,
  }))
}

export const pictures = [
  ...place('icons', 'icons', controls, navigation, account, commerce, social),
  ...place('illustrations', 'illustrations', illustrations),
  ...place('illustrations', 'compressedIllustrations', compressedIllustrations),
  ...place('illustrations', 'layouts', layouts),
  ...place('illustrations', 'icons', looseIcons),
]
