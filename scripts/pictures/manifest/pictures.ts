import type {Drawing} from '../drawings/svg.ts'
import {aliases, fileNames} from './fileNames.ts'
import {icons, illustrations, compressedIllustrations, layouts, extra} from './outlines.ts'

export interface Picture {
  keys: string[]
  /** Below `assets/`. */
  path: string
  /** The part of the registry that lists it. */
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
  ...place('icons', 'icons', icons),
  ...place('illustrations', 'illustrations', illustrations),
  ...place('illustrations', 'compressedIllustrations', compressedIllustrations),
  ...place('illustrations', 'layouts', layouts),
  ...place('illustrations', 'icons', extra),
]
