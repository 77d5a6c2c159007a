import {glyph, medium, square} from './icon.ts'
import {colors, paints, shades} from './paints.ts'
import {at, disc, faded, group, hexagon, line, ring, stroked} from './svg.ts'

/** The letter N, 44 high. Its slanting stroke can have a colour of its own. */
export const monogram = (posts: string, stroke = posts) =>
  group(line('M-16 17V-17M16 17V-17', posts, 10), line('M-16-17L16 17', stroke, 10))

/** The app's logo, 100 high. */
export const logoMark = group(
  hexagon(0, 0, 52, paints.purple),
  faded(0.28, stroked(hexagon(0, 0, 45, 'none'), colors.white, 1.5)),
  faded(0.55, at(0, 3, monogram(shades.deepPurple))),
  monogram(colors.white, colors.lightGreen),
)

/** The logo in one colour, 100 high. */
export const logoOutline = (color: string) =>
  group(stroked(hexagon(0, 0, 47, 'none'), color, 8), at(0, 0, monogram(color), 0.9))

/** The logo of another product of the same company: its symbol on the app's hexagon. */
export const productLogo = (symbol: string, ground: string) =>
  medium(square(hexagon(0, 0, 16.5, ground), glyph(symbol, colors.white, 17)))

/** The app's coin, 100 across. */
export const coin = (face = paints.gold, relief: string = shades.deepGold) =>
  group(
    disc(0, 0, 50, relief),
    disc(-1, -2, 47, face),
    faded(0.55, ring(-1, -2, 37, relief, 4)),
    at(-1, -2, monogram(relief), 0.85),
    faded(0.7, line('M-39-16A41 41 0 0 1-16-40', colors.white, 4)),
  )
