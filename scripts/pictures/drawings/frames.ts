/** Frames of avatars and the placeholders of pictures that are yet to be chosen. */
import {centred, glyph} from './icon.ts'
import {colors} from './paints.ts'
import {at, box, hexagon, sized, stroked, text} from './svg.ts'

/**
 * The radius of a hexagon that is 100 high: its rounded corners are a twentieth shorter than
 * pointed ones.
 */
const FULL_RADIUS = 52.5

/**
 * The app also uses these as masks for photos. A photo shows only where its mask is opaque, so no
 * part of the hexagon is transparent.
 */
export const hexagonPlate = (fill: string, width = 93, ...layers: string[]) =>
  centred(width, 100, hexagon(0, 0, FULL_RADIUS, fill), ...layers)

/** Transparent inside, because it lies over a photo. */
export const hexagonRing = (color: string, thickness: number) =>
  centred(100, 100, stroked(hexagon(0, 0, FULL_RADIUS - thickness * 0.6, 'none'), color, thickness))

const dashedField = (width: number, height: number, color: string) =>
  stroked(box(0, 0, width - 2, height - 2, 10, colors.backgroundInput), color, 1.5, '5 5')

export const uploadTile = (symbol: string, words: string, color: string) =>
  centred(
    100,
    100,
    dashedField(100, 100, color),
    at(0, words ? -11 : 0, glyph(symbol, color, 32)),
    text(0, 22, words, 14, colors.darkGrey),
  )

export const uploadStrip = (words: string) =>
  sized(
    1050,
    centred(
      350,
      120,
      dashedField(350, 120, colors.darkGrey),
      at(0, -13, glyph('image', colors.darkGrey, 36)),
      text(0, 23, words, 15, colors.darkGrey),
    ),
  )
