/** The few shapes that all drawings are made of. Each gives SVG markup and is placed by its centre. */

/** SVG markup on a canvas of `width` by `height`, saved with `scale` pixels for each unit. */
export interface Drawing {
  width: number
  height: number
  scale: number
  body: string
}

export type Point = readonly [x: number, y: number]

/** A canvas measured in layout points, crisp on a 3x screen. */
export function canvas(width: number, height: number, ...layers: string[]): Drawing {
  return {width, height, scale: 3, body: layers.join('')}
}

/** The same drawing, saved `pixels` wide. */
export function sized(pixels: number, drawing: Drawing): Drawing {
  return {...drawing, scale: pixels / drawing.width}
}

export const group = (...layers: string[]) => layers.join('')

export const faded = (opacity: number, ...layers: string[]) =>
  `<g opacity="${opacity}">${group(...layers)}</g>`

/** Puts the origin of `shape` at x, y; `turn` is in degrees, clockwise. */
export const at = (x: number, y: number, shape: string, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shape}</g>`

/** The shape and its mirror image across the vertical axis. */
export const mirrored = (shape: string) => `${shape}<g transform="scale(-1 1)">${shape}</g>`

/** Shows the layers only inside `outline`; `id` must be unique within the drawing. */
export const clipped = (id: string, outline: string, ...layers: string[]) =>
  `<clipPath id="${id}">${outline}</clipPath><g clip-path="url(#${id})">${group(...layers)}</g>`

export const box = (x: number, y: number, w: number, h: number, radius: number, fill: string) =>
  `<rect x="${x - w / 2}" y="${y - h / 2}" width="${w}" height="${h}" rx="${radius}" fill="${fill}"/>`

export const oval = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`

export const disc = (x: number, y: number, radius: number, fill: string) =>
  oval(x, y, radius, radius, fill)

export const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`

/** Draws a round-ended line along the edge of `shape`. */
export const stroked = (shape: string, color: string, width: number, dashes = 'none') =>
  `<g stroke="${color}" stroke-width="${width}" stroke-dasharray="${dashes}"
      stroke-linecap="round" stroke-linejoin="round">${shape}</g>`

export const line = (d: string, color: string, width: number, dashes?: string) =>
  stroked(path(d, 'none'), color, width, dashes)

export const ring = (x: number, y: number, radius: number, color: string, width: number) =>
  stroked(disc(x, y, radius, 'none'), color, width)

/** A hexagon standing on a corner, with rounded corners: the app's signature shape. */
export function hexagon(x: number, y: number, radius: number, fill: string) {
  const corner = (index: number): Point => [
    x + radius * Math.sin((index * Math.PI) / 3),
    y - radius * Math.cos((index * Math.PI) / 3),
  ]
  const near = ([ax, ay]: Point, [bx, by]: Point) => [ax + (bx - ax) / 5, ay + (by - ay) / 5]
  const bends = [0, 1, 2, 3, 4, 5].map(index => {
    const tip = corner(index)
    return `${near(tip, corner(index - 1))} Q${tip} ${near(tip, corner(index + 1))}`
  })
  return path(`M${bends.join(' L')}Z`, fill)
}

/** Bold Rajdhani; `y` is the middle of the capital letters. */
export function text(
  x: number,
  y: number,
  words: string,
  size: number,
  fill: string,
  anchor: 'start' | 'middle' = 'middle',
) {
  const escaped = words.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
  return `<text x="${x}" y="${y + size * 0.32}" font-family="Rajdhani" font-weight="700"
    font-size="${size}" fill="${fill}" text-anchor="${anchor}">${escaped}</text>`
}
