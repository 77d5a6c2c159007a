import type {Palette} from '../catalogue/pictures/palettes.ts'
import {cycle, seededRandom} from '../catalogue/random.ts'

type Random = () => number

/**
 * Draws the upper edge of one ridge (hills, towers …) from left to right, as part of an SVG path.
 * `rise` is its greatest height.
 */
type Skyline = (random: Random, width: number, rise: number) => string

const step = (across: number, down: number) => `l${across.toFixed(1)} ${down.toFixed(1)}`

/** Draws lines from point to point. Each point is given as a share of the width and of the rise. */
function outline(places: [x: number, height: number][], width: number, rise: number) {
  let last: [number, number] = [0, 0]
  return places
    .map(([x, height]) => {
      const path = step((x - last[0]) * width, (last[1] - height) * rise)
      last = [x, height]
      return path
    })
    .join('')
}

const peaks: Skyline = (random, width, rise) => {
  const count = 5
  const places = Array.from({length: count * 2}, (_, index): [number, number] => [
    (index + 0.3 + random() * 0.4) / (count * 2),
    index % 2 ? 0.55 + random() * 0.45 : random() * 0.3,
  ])
  return outline([...places, [1, 0.2]], width, rise)
}

const hills: Skyline = (random, width, rise) => {
  const shift = random() * 0.3
  const half = width / 2
  return (
    `q${half * 0.5} ${-rise * (1 + shift)} ${half} ${-rise * 0.3}` +
    `t${half * 1.1} ${rise * (0.2 - shift)}`
  )
}

const pines: Skyline = (random, width, rise) => {
  const count = 17
  const places = Array.from({length: count}, (_, index): [number, number][] => {
    const height = 0.5 + random() * 0.5
    return [
      [index / count, 0.1],
      [(index + 0.5) / count, height],
    ]
  })
  return outline([...places.flat(), [1, 0.1]], width, rise)
}

const towers: Skyline = (random, width, rise) => {
  const count = 21
  const places = Array.from({length: count}, (_, index): [number, number][] => {
    const height = index % 3 ? 0.3 + random() * 0.7 : 0.1
    return [
      [index / count, height],
      [(index + 1) / count, height],
    ]
  })
  return outline(places.flat(), width, rise)
}

/** The ridges of each landscape, from the horizon to the front. */
const PLACES: Skyline[][] = [
  [peaks, peaks, hills],
  [peaks, pines, hills],
  [towers, towers, hills],
  [hills, pines, hills],
  [hills, hills, hills],
]

/**
 * A landscape with a low sun and ridges that darken towards the front. A screen may show only a
 * wide strip of it, or a square from its middle. In both, the sun stays whole and beside the
 * centre.
 */
export function landscape(width: number, height: number, palette: Palette, seed: number) {
  const random = seededRandom(seed + 1)
  const sunX = width * 0.68
  const sunY = height * 0.38

  const ridges = cycle(PLACES, seed).map((skyline, index) => {
    const foot = height * (0.66 + index * 0.12)
    const path = `M0 ${foot}${skyline(random, width, height * (0.2 - index * 0.04))}V${height}H0z`
    return `<path d="${path}" fill="${palette.base}"/>
      <path d="${path}" fill="${palette.deep}" opacity="${0.1 + index * 0.35}"/>`
  })

  return `
    <linearGradient id="sky" x2="0" y2="1">
      <stop stop-color="${palette.base}"/>
      <stop offset="0.45" stop-color="${palette.bright}"/>
      <stop offset="0.85" stop-color="${palette.accent}"/>
    </linearGradient>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>
    <circle cx="${sunX}" cy="${sunY}" r="${height * 0.15}" fill="#FFF" opacity="0.15"/>
    <circle cx="${sunX}" cy="${sunY}" r="${height * 0.09}" fill="#FFF" opacity="0.85"/>
    <g transform="${random() < 0.5 ? '' : `translate(${width}) scale(-1 1)`}">${ridges.join('')}</g>`
}
