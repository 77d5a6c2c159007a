import emojis from '@iconify-json/fluent-emoji-flat/icons.json' with {type: 'json'}
import logos from '@iconify-json/logos/icons.json' with {type: 'json'}
import phosphor from '@iconify-json/ph/icons.json' with {type: 'json'}
import {getIconData, iconToSVG} from '@iconify/utils'
import {colors} from './paints.ts'
import {box, canvas, disc, sized, type Drawing} from './svg.ts'

function fromSet(set: Parameters<typeof getIconData>[0], name: string, size: number) {
  const data = getIconData(set, name)
  if (!data) throw new Error(`The set "${set.prefix}" has no drawing "${name}"`)

  const {attributes, body} = iconToSVG(data)
  return `<svg x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}"
    viewBox="${attributes.viewBox}">${body}</svg>`
}

/** A Phosphor symbol around the origin: in bold strokes, or solid if its name ends in "-fill". */
export function glyph(name: string, fill: string, size: number) {
  const symbol = fromSet(phosphor, name.endsWith('-fill') ? name : `${name}-bold`, size)
  return symbol.replaceAll('currentColor', fill)
}

export const emoji = (name: string, size: number) => fromSet(emojis, name, size)

export const brandLogo = (name: string, size: number) => fromSet(logos, name, size)

/** A canvas whose origin is its centre. */
export function centred(width: number, height: number, ...layers: string[]): Drawing {
  const body = `<g transform="translate(${width / 2} ${height / 2})">${layers.join('')}</g>`
  return canvas(width, height, body)
}

/** The canvas of an icon: 32 points square around the origin. */
export const square = (...layers: string[]) => centred(32, 32, ...layers)

export const icon = (name: string, fill: string) => square(glyph(name, fill, 32))

/**
 * An icon without the symbol's margin, for arrows and crosses that are shown in very small boxes.
 */
export const tight = (name: string, fill: string) => square(glyph(name, fill, 40))

export const onDisc = (name: string, ground: string, fill: string = colors.white) =>
  square(disc(0, 0, 16, ground), glyph(name, fill, 19))

export const onTile = (name: string, ground: string, fill: string = colors.white) =>
  square(box(0, 0, 32, 32, 8, ground), glyph(name, fill, 20))

/** For an icon that is shown at up to 56 points. */
export const medium = (drawing: Drawing) => sized(168, drawing)

/** For an icon that also heads a dialog or lies over a video. */
export const large = (drawing: Drawing) => sized(300, drawing)
