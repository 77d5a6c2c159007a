import {escapeHtml} from '../frame/formats.ts'

export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
  `viewBox="0 0 ${width} ${height}">${content}</svg>`

/** The same name always gets the same colour. */
const hueOf = (name: string) =>
  [...name].reduce((hue, letter) => (hue * 31 + letter.charCodeAt(0)) % 360, 7)

const backdrop = (hue: number) => `
  <linearGradient id="sky" x2="0.4" y2="1">
    <stop stop-color="hsl(${hue}, 65%, 38%)"/>
    <stop offset="1" stop-color="hsl(${(hue + 45) % 360}, 75%, 60%)"/>
  </linearGradient>
  <rect width="100%" height="100%" fill="url(#sky)"/>`

export const drawAvatar = (name: string) =>
  svg(
    200,
    200,
    `${backdrop(hueOf(name))}
    <text x="100" y="134" text-anchor="middle" font-family="sans-serif" font-size="96"
      font-weight="bold" fill="#fff">${escapeHtml([...name][0]?.toUpperCase() ?? '')}</text>`,
  )

export const drawDefaultAvatar = () =>
  svg(
    200,
    200,
    `<rect width="200" height="200" fill="#d9dce6"/>
    <circle cx="100" cy="78" r="36" fill="#9399ad"/>
    <ellipse cx="100" cy="190" rx="70" ry="62" fill="#9399ad"/>`,
  )

/** Mountains under a moon, for covers and photos. */
export function drawScene(name: string) {
  const hue = hueOf(name)
  return svg(
    800,
    400,
    `${backdrop(hue)}
    <circle cx="${220 + hue}" cy="120" r="48" fill="#fff" opacity="0.85"/>
    <path d="M0 290l150-120 130 100 140-90 160 120 110-80 110 70v110H0z" opacity="0.25"/>
    <path d="M0 350l110-60 170 70 190-90 180 90 150-50v90H0z" opacity="0.4"/>`,
  )
}
