/*
 * Draws avatars and scenes as SVG text from nothing but a name. The name is reduced to a number
 * below 9973, which picks the colours and, for a scene, also seeds the landscape. So nothing has
 * to be stored for a picture to look the same next time.
 */
import {PALETTES} from '../catalogue/pictures/palettes.ts'
import {cycle} from '../catalogue/random.ts'
import {escapeHtml} from '../frame/formats.ts'
import {landscape} from './landscape.ts'

/**
 * `content` goes in as markup, so callers must escape any text in it.
 */
export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
  `viewBox="0 0 ${width} ${height}">${content}</svg>`

const TONES = Object.values(PALETTES)
const SKIES = [PALETTES.violet, PALETTES.indigo, PALETTES.ocean, PALETTES.ember, PALETTES.rose]

/** Always the same number for the same name, so that a picture never changes. */
const numberOf = (name: string) =>
  [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7)

/**
 * Spreading the name keeps a first character such as an emoji whole. An empty name gives a picture
 * without a letter.
 */
export function drawAvatar(name: string) {
  const {base, bright} = cycle(TONES, numberOf(name))
  return svg(
    200,
    200,
    `<linearGradient id="ground" x2="0.6" y2="1">
      <stop stop-color="${bright}"/><stop offset="0.75" stop-color="${base}"/>
    </linearGradient>
    <rect width="200" height="200" fill="url(#ground)"/>
    <text x="100" y="134" text-anchor="middle" font-family="sans-serif" font-size="96"
      font-weight="bold" fill="#fff">${escapeHtml([...name][0]?.toUpperCase() ?? '')}</text>`,
  )
}

export const drawDefaultAvatar = () =>
  svg(
    200,
    200,
    `<rect width="200" height="200" fill="#d9dce6"/>
    <circle cx="100" cy="78" r="36" fill="#9399ad"/>
    <ellipse cx="100" cy="190" rx="70" ry="62" fill="#9399ad"/>`,
  )

/** A landscape, for covers and photos. */
export function drawScene(name: string) {
  const number = numberOf(name)
  // There are five skies and five sets of ridges. Using `number` for both would tie each sky to
  // one set; dividing by 7 lets them vary separately.
  return svg(800, 400, landscape(800, 400, cycle(SKIES, number / 7), number))
}
