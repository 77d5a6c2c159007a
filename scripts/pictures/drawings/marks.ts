/** Small pictures that no icon set has in the form that the app needs. */
import {centred, glyph, large, medium, square} from './icon.ts'
import {mascotHead, type Mood} from './mascot.ts'
import {colors, paints} from './paints.ts'
import {at, box, clipped, disc, faded, group, hexagon, line, ring, sized, stroked} from './svg.ts'

/**
 * An open path, so it has to go through `line`, which sets the fill to "none".
 */
const tick = 'M-7 0.5L-2 5.5L7.5-5'

export const checkedBox = square(
  box(0, 0, 30, 30, 7, colors.primary),
  line(tick, colors.white, 3.5),
)
/**
 * The stroke straddles the edge: 27.5 plus 2.5 makes 30, the outer size of `checkedBox`, so the
 * box doesn't jump when it is ticked.
 */
export const emptyBox = square(stroked(box(0, 0, 27.5, 27.5, 6, 'none'), colors.darkGrey, 2.5))
export const radioOn = square(ring(0, 0, 13.5, colors.primary, 3), disc(0, 0, 8, colors.primary))
export const radioOff = square(ring(0, 0, 13.5, colors.darkGrey, 2.5))

export const dot = (fill: string) => square(disc(0, 0, 16, fill))

/** A dot of a timeline: solid, with a faint rim. */
export const milestone = (fill: string) =>
  square(faded(0.3, disc(0, 0, 16, fill)), disc(0, 0, 10, fill))

/**
 * The outer disc has the colour of the app's background and leaves a rim of 5 units, which parts
 * the dot from whatever it overlaps.
 */
export const presence = (fill: string) =>
  square(disc(0, 0, 16, colors.background), disc(0, 0, 11, fill))

/**
 * Half the shorter side rounds the ends fully in either direction: 40 by 6 and 6 by 40 both get a
 * radius of 3.
 */
export const bar = (width: number, height: number, fill: string) =>
  centred(width, height, box(0, 0, width, height, Math.min(width, height) / 2, fill))

/**
 * The second tick starts at x = 0 with a very short first arm, so it seems to lie behind the
 * first.
 */
export const doubleTick = (color: string) =>
  centred(24, 16, line('M-10.5 1L-6 5.5L4-5.5M0 4.5L1 5.5L10.5-5.5', color, 2.6))

export const exclamationMark = (color: string) =>
  centred(10, 18, line('M0-7V1.5', color, 3.6), disc(0, 6.8, 2, color))

/**
 * The white disc lies under the seal, so that openings in the symbol show white and not the page
 * behind.
 */
export const verified = square(
  disc(0, 0, 9, colors.white),
  glyph('seal-check-fill', colors.blueHub, 34),
)

export const playButton = (ground: string) =>
  large(square(disc(0, 0, 15, ground), glyph('play-fill', colors.white, 15)))

/** A symbol inside a halo of its own colour, to head a dialog or a status card. */
export const notice = (name: string, color: string) =>
  large(
    square(
      faded(0.14, disc(0, 0, 16, color)),
      faded(0.16, disc(0, 0, 12.5, color)),
      glyph(name, color, 16),
    ),
  )

/**
 * The head reaches from about -90 to 24, so its middle lies well above its origin. Moving it down
 * by 7.5 centres it at this scale.
 */
export const mascotFace = (mood: Mood) => large(square(at(0, 7.5, mascotHead(mood), 0.235)))

/**
 * A radius of 16.6 still fits the half canvas of 16, because the rounding pulls the top corner in
 * to about 15.8.
 */
export const mascotBadge = (skin: 'pobbo' | 'phantom') =>
  large(
    square(
      hexagon(0, 0, 16.6, skin === 'pobbo' ? paints.gold : colors.shades4),
      hexagon(0, 0, 14.4, skin === 'pobbo' ? paints.visor : colors.backgroundProduct),
      at(0, 4.4, mascotHead(skin === 'pobbo' ? 'happy' : 'asleep', skin), 0.16),
    ),
  )

/**
 * The microphone's arm is joined to the head's markup so that both scale together. It ends at 20,
 * 22, which becomes about 3.8, 9.2 on the canvas, where the last disc covers its tip.
 */
export const mascotHelper = medium(
  square(
    disc(0, 0, 16, paints.paper),
    at(0, 5, mascotHead('calm') + line('M58-4Q56 22 20 22', colors.primary, 6), 0.19),
    disc(3.4, 9.2, 1.4, colors.primary),
  ),
)

/**
 * The clip's id is fixed, so a drawing can hold only one of these flags.
 */
const roundFlag = (...layers: string[]) =>
  sized(96, square(clipped('flag', disc(0, 0, 16, colors.white), ...layers)))

export const indonesianFlag = roundFlag(
  box(0, 0, 32, 32, 0, colors.white),
  box(0, -8, 32, 16, 0, '#E70011'),
)

/**
 * Draws the same path twice. The wider white line goes first and shows as a border: widths 9 and 5
 * leave 2 units on each side.
 */
const cross = (d: string, whiteWidth: number, redWidth: number) =>
  group(line(d, colors.white, whiteWidth), line(d, '#C8102E', redWidth))

export const britishFlag = roundFlag(
  box(0, 0, 32, 32, 0, '#012169'),
  cross('M-16-16L16 16M16-16L-16 16', 5, 2),
  cross('M0-16V16M-16 0H16', 9, 5),
)
