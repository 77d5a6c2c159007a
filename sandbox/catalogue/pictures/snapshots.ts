import {landscape} from '../../media/landscape.ts'
import type {Brand} from '../model.ts'
import {cycle} from '../random.ts'
import {PALETTES} from './palettes.ts'
import {emblem, raised, svg, type Point} from './svg.ts'

const SIZE = {width: 384, height: 216}
const MIDDLE = SIZE.width / 2
const GROUND = 176

const PRIZES = ['trophy', 'star', 'gem-stone', 'wrapped-gift', 'coin']
const SKIES = ['indigo', 'rose', 'ocean', 'ember', 'violet'] as const

/** An emblem on the ground, by the middle of its foot. */
const standing = (name: string, {x, y}: Point, size: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${size * 0.45}" ry="${size * 0.08}" fill="#05030F" opacity="0.4"/>` +
  raised(emblem(name, {x, y: y - size * 0.47}, size))

/** No two looks of a game share a sky or a place. */
function scenery(game: Brand, look: number) {
  const palette = PALETTES[cycle(SKIES, Number(game.id) + look)]
  return landscape(SIZE.width, SIZE.height, palette, Number(game.id) + 2 * look)
}

/**
 * A proud moment in a game, as a player would capture it. Without words, since the post tells the
 * story, and all in the middle, since the feed cuts it to a square.
 */
export const drawSnapshot = (game: Brand, look: number) =>
  svg(SIZE, 2, [
    scenery(game, look),
    standing(game.art.emblem, {x: MIDDLE - 26, y: GROUND}, 112),
    standing(cycle(PRIZES, look), {x: MIDDLE + 54, y: GROUND + 12}, 58),
  ])

/** A game's video before it plays. The button lies on the middle, so the rivals stand beside it. */
export const drawStill = (game: Brand) =>
  svg(SIZE, 2, [
    scenery(game, 0),
    standing(game.art.emblem, {x: MIDDLE - 78, y: GROUND}, 76),
    standing('ogre', {x: MIDDLE + 78, y: GROUND}, 76),
  ])
