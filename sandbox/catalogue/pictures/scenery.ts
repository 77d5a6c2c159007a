/*
 * Builds the backgrounds on which logos, products and banners are drawn, and the slanted bar
 * behind small words. `stage` stacks gradients around a focus point and lays one of four white
 * line patterns between them. The patterns take only that point and a reach, the picture's longer
 * side, so they scale with any size.
 */
import {cycle} from '../random.ts'
import type {Palette} from './palettes.ts'
import {faded, repeat, type Point, type Size} from './svg.ts'

/** White lines around `focus`, the point where a picture's subject is. */
type Pattern = (focus: Point, reach: number) => string

/**
 * The 14 wedges start about 26 degrees apart and are about 13 degrees wide, so rays and gaps are
 * nearly equal.
 */
const rays: Pattern = ({x, y}, reach) =>
  repeat(
    14,
    index =>
      `<path d="M0 0L${reach} ${-reach * 0.11}V${reach * 0.11}Z" fill="#FFF"
        transform="translate(${x} ${y}) rotate(${(index * 360) / 14 + 8})"/>`,
  )

/**
 * Radii grow from 1.6/9 to 8.6/9 of the reach while the lines get thinner, from 1/20 to 1/83 of
 * it.
 */
const rings: Pattern = ({x, y}, reach) =>
  repeat(
    8,
    index =>
      `<circle cx="${x}" cy="${y}" r="${((index + 1.6) * reach) / 9}" fill="none" stroke="#FFF"
        stroke-width="${reach / (20 + index * 9)}"/>`,
  )

const streaks: Pattern = ({x, y}, reach) =>
  repeat(
    13,
    index =>
      `<rect x="${((index - 7) * reach) / 8}" y="${-reach}" height="${reach * 2}" fill="#FFF"
        width="${reach * cycle([0.075, 0.012, 0.035], index)}"
        transform="translate(${x} ${y}) skewX(-24)"/>`,
  )

const diamonds: Pattern = ({x, y}, reach) =>
  repeat(7, index => {
    // Goes from 1.7/8 to 7.7/8 of the reach, and every second outline is a thin one.
    const radius = ((index + 1.7) * reach) / 8
    return `<path d="M${x} ${y - radius}L${x + radius} ${y}L${x} ${y + radius}L${x - radius} ${y}Z"
      fill="none" stroke="#FFF" stroke-width="${reach / (index % 2 ? 90 : 24)}"/>`
  })

/**
 * The order matters: `look` picks by position, so moving an entry changes existing pictures.
 */
const PATTERNS = [rays, rings, streaks, diamonds]

/** A picture's background: bright at `focus` and dark at the edges. `look` chooses the pattern. */
export function stage({width, height}: Size, palette: Palette, focus: Point, look: number) {
  const reach = Math.max(width, height)
  // The second limit keeps the glow from flooding flat pictures: a 390 by 99 banner gets about 114
  // instead of 234, a 64 by 64 logo 38.4.
  const glowRadius = Math.min(reach * 0.6, Math.min(width, height) * 1.15)
  const around = `gradientUnits="userSpaceOnUse" cx="${focus.x}" cy="${focus.y}"`
  const cover = `width="${width}" height="${height}"`

  // The gradient ids are fixed, so a picture can hold only one stage. The dusk comes after the
  // pattern, which makes the lines fade towards the edges too.
  return `
    <radialGradient id="ground" ${around} r="${reach * 0.9}">
      <stop offset="0.15" stop-color="${palette.base}"/><stop offset="1" stop-color="${palette.deep}"/>
    </radialGradient>
    <radialGradient id="glow" ${around} r="${glowRadius}">
      <stop stop-color="${palette.bright}" stop-opacity="0.95"/>
      <stop offset="0.45" stop-color="${palette.bright}" stop-opacity="0.3"/>
      <stop offset="1" stop-color="${palette.bright}" stop-opacity="0"/>
    </radialGradient>
    <radialGradient id="dusk" ${around} r="${reach * 0.8}">
      <stop offset="0.3" stop-color="${palette.deep}" stop-opacity="0"/>
      <stop offset="1" stop-color="${palette.deep}" stop-opacity="0.7"/>
    </radialGradient>
    <rect ${cover} fill="url(#ground)"/>
    <rect ${cover} fill="url(#glow)"/>
    ${faded(0.1, cycle(PATTERNS, look)(focus, reach))}
    <rect ${cover} fill="url(#dusk)"/>`
}

/** A slanted bar to put a few words on. The point is its top left corner. */
export const ribbon = ({x, y}: Point, {width, height}: Size, color: string) =>
  `<path d="M${x + height / 4} ${y}h${width - height / 4}l${-height / 4} ${height}H${x}Z" fill="${color}"/>`
