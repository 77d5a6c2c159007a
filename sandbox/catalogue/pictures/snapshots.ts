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

/**
 * An emblem that stands on the ground, with a shadow. The point is the middle of its lower edge.
 */
const standing = (name: string, {x, y}: Point, size: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${size * 0.45}" ry="${size * 0.08}" fill="#05030F" opacity="0.4"/>` +
  raised(emblem(name, {x, y: y - size * 0.47}, size))

/**
 * The background of a game's picture. Each `look`, a number, gives the game another sky and
 * landscape.
 */
function scenery(game: Brand, look: number) {
  const palette = PALETTES[cycle(SKIES, Number(game.id) + look)]
  return landscape(SIZE.width, SIZE.height, palette, Number(game.id) + 2 * look)
}

/**
 * A screenshot that a proud player would post in the hub. It has no words, since the post has them,
 * and everything is in the middle, since the feed cuts the picture to a square.
 */
export const drawSnapshot = (game: Brand, look: number) =>
  svg(SIZE, 2, [
    scenery(game, look),
    standing(game.art.emblem, {x: MIDDLE - 26, y: GROUND}, 112),
    standing(cycle(PRIZES, look), {x: MIDDLE + 54, y: GROUND + 12}, 58),
  ])

/**
 * What a game's video shows before it plays. The play button covers the middle, so the two
 * opponents stand beside it.
 */
export const drawStill = (game: Brand) =>
  svg(SIZE, 2, [
    scenery(game, 0),
    standing(game.art.emblem, {x: MIDDLE - 78, y: GROUND}, 76),
    standing('ogre', {x: MIDDLE + 78, y: GROUND}, 76),
  ])
