/*
 * Gives the drawings their colours, as plain values and as gradients. A gradient is used in two
 * halves: `paints` holds references that go into a `fill` or `stroke`, and `paintDefinitions`
 * holds the markup they point to, so an SVG that uses the first must also contain the second.
 * `glow` needs no such step, since it brings its own gradient along.
 */
import {colors} from '../../../src/ui/theme/colors.ts'

export {colors}

/** Shades that only the drawings need. */
export const shades = {
  night: '#120E2E',
  lilac: '#C9BAFF',
  deepPurple: '#5332C9',
  deepGreen: '#1E9440',
  deepGold: '#D9820B',
  deepRose: '#C23366',
  cream: '#FFF1B8',
  pink: '#FF8FB8',
}

/**
 * Each pair runs from light to dark, and each key also serves as the gradient's id in the SVG.
 */
const gradients = {
  purple: ['#A585FF', '#6A41F7'],
  green: ['#8BF58F', '#2DBB4A'],
  gold: ['#FFE066', '#FFA81F'],
  orange: ['#FFAE52', '#F46230'],
  rose: ['#FF9CC2', '#F0508C'],
  red: ['#FF7A6B', '#E02F35'],
  sky: ['#5FD4FF', '#1E7FEA'],
  paper: ['#FFFFFF', '#DAD3FA'],
  slate: ['#4A557A', '#2F3857'],
  visor: ['#2A2160', shades.night],
  dusk: ['#5B35DB', '#221460'],
  ocean: ['#1479D6', '#14246B'],
  brand: [colors.blue, colors.primary],
} as const

/** The gradients by name, lit from the upper left, to be used as fills. */
export const paints = Object.fromEntries(
  Object.keys(gradients).map(name => [name, `url(#${name})`]),
) as Record<keyof typeof gradients, string>

/**
 * The coordinates are fractions of the painted shape's bounding box, so each shape gets the full
 * range of its gradient. A perfectly level or upright line has no such box and can't be painted
 * with one.
 */
export const paintDefinitions = Object.entries(gradients)
  .map(
    ([name, [light, dark]]) => `<linearGradient id="${name}" x1="0.2" y1="0" x2="0.8" y2="1">
      <stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`,
  )
  .join('')

/** A soft round light that fades to nothing at `radius`. */
export function glow(x: number, y: number, radius: number, color: string, opacity: number) {
  // `color` must start with "#", which is cut off here: "#5B35DB" at 0.5 gives "glow5B35DB-0.5".
  // Two glows with equal colour and opacity share an id, but their definitions are identical too.
  const id = `glow${color.slice(1)}-${opacity}`
  return `<radialGradient id="${id}"><stop stop-color="${color}" stop-opacity="${opacity}"/>
    <stop offset="0.5" stop-color="${color}" stop-opacity="${opacity * 0.35}"/>
    <stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>
    <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`
}
