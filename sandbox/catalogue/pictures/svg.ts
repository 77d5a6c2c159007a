import {icons} from '@iconify-json/fluent-emoji-flat'
import {escapeHtml} from '../../frame/formats.ts'

export type Size = {width: number; height: number}
export type Point = {x: number; y: number}

/**
 * The size is in the points in which the app draws the picture, and `density` is pixels per point.
 */
export const svg = ({width, height}: Size, density: number, layers: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"
    width="${Math.round(width * density)}" height="${Math.round(height * density)}">
    <filter id="shadow" x="-30%" y="-30%" width="160%" height="170%" color-interpolation-filters="sRGB">
      <feDropShadow dy="2.5" stdDeviation="2.5" flood-color="#05030F" flood-opacity="0.5"/>
    </filter>
    ${layers.join('')}
  </svg>`

export const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({length: count}, (_, index) => draw(index)).join('')

const EMOJI_GRID = 32

/** An emoji, centred on the point. */
export function emblem(name: string, {x, y}: Point, size: number, tiltDegrees = 0) {
  const icon = icons.icons[name]
  if (!icon) throw new Error(`There is no emoji named "${name}"`)
  const place = `translate(${x} ${y}) rotate(${tiltDegrees}) scale(${size / EMOJI_GRID})`
  const centre = `translate(${-EMOJI_GRID / 2} ${-EMOJI_GRID / 2})`
  return `<g transform="${place} ${centre}">${icon.body}</g>`
}

export const raised = (layer: string) => `<g filter="url(#shadow)">${layer}</g>`

export const faded = (opacity: number, layer: string) => `<g opacity="${opacity}">${layer}</g>`

type TextStyle = {
  size: number
  /** A text that would be wider is set smaller. */
  maxWidth: number
  color?: string
  isCentred?: boolean
  isLight?: boolean
}

/** The mean width of a letter, as a share of the font size. */
const LETTER_WIDTH = {capitals: 0.58, mixed: 0.47}

/** A single line of text. The point is on its baseline. */
export function text(words: string, {x, y}: Point, style: TextStyle) {
  const letterWidth = words === words.toUpperCase() ? LETTER_WIDTH.capitals : LETTER_WIDTH.mixed
  const size = Math.min(style.size, style.maxWidth / (words.length * letterWidth))
  return `<text x="${x}" y="${y}" font-family="Rajdhani" font-size="${size}"
    font-weight="${style.isLight ? 600 : 700}" fill="${style.color ?? '#FFFFFF'}"
    text-anchor="${style.isCentred ? 'middle' : 'start'}">${escapeHtml(words)}</text>`
}
