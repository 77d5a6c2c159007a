/** What all illustrations share: the backdrop, the floor and the small things that float about. */
import {centred, glyph} from './icon.ts'
import {colors, paints, shades} from './paints.ts'
import {at, box, disc, faded, group, hexagon, oval, path, ring, sized} from './svg.ts'

export const sparkle = (x: number, y: number, radius: number, fill: string = shades.cream) =>
  at(x, y, path('M0-10Q1-1 10 0Q1 1 0 10Q-1 1-10 0Q-1-1 0-10Z', fill), radius / 10)

/** A symbol with some thickness, as if cut from a slab. */
export const solid = (name: string, face: string, edge: string, size: number) =>
  group(
    ...[1, 2, 3].map(step => at(0, (step * size) / 60, glyph(`${name}-fill`, edge, size))),
    glyph(`${name}-fill`, face, size),
  )

export const star = solid('star', paints.gold, shades.deepGold, 40)
export const heart = solid('heart', paints.rose, shades.deepRose, 40)
export const bolt = solid('lightning', paints.gold, shades.deepGold, 40)

/** A rounded tile, 40 across, with a white symbol. */
export const tile = (name: string, face: string) =>
  group(
    faded(0.35, box(0, 3, 40, 40, 12, shades.night)),
    box(0, 0, 40, 40, 12, face),
    glyph(name, colors.white, 24),
  )

/** A disc, 40 across, with a white symbol. */
export const seal = (name: string, face: string) =>
  group(
    faded(0.35, disc(0, 3, 20, shades.night)),
    disc(0, 0, 20, face),
    glyph(name, colors.white, 23),
  )

export const floor = (y: number, radius: number) =>
  faded(0.45, oval(0, y, radius, radius / 12, '#080A14'))

const backdrop = group(
  faded(0.14, at(0, -2, hexagon(0, 0, 108, colors.primaryPurple), 1, 12)),
  faded(0.14, at(0, -2, hexagon(0, 0, 80, colors.primaryPurple), 1, 12)),
  faded(0.6, ring(-141, 0, 4, colors.primary, 2), disc(-62, -100, 2.5, shades.lilac)),
  sparkle(-134, -94, 7, shades.lilac),
  sparkle(136, -100, 6, colors.lightGreen),
)

/** An illustration: 300 by 225 around the origin, with the floor at y = 94. */
export const scene = (...layers: string[]) => centred(300, 225, backdrop, floor(94, 108), ...layers)

/** One object on a square of 140, for cards and tiles. */
export const spot = (...layers: string[]) =>
  sized(
    360,
    centred(
      140,
      140,
      faded(0.22, hexagon(0, 0, 66, colors.blue)),
      sparkle(-56, -54, 7),
      sparkle(63, -6, 5, colors.lightGreen),
      ...layers,
    ),
  )
