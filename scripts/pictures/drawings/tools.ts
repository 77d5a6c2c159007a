/** Everyday things, each about 100 units wide and centred on the origin. */
import {glyph} from './icon.ts'
import {colors, paints, shades} from './paints.ts'
import {at, box, clipped, disc, faded, group, line, mirrored, path, ring, stroked} from './svg.ts'

/** A phone, 96 by 176, with `screen` drawn around the middle of its display. */
export const phone = (...screen: string[]) =>
  group(
    box(3, 2, 96, 176, 18, '#A99BE8'),
    box(0, 0, 96, 176, 18, paints.paper),
    box(0, 0, 86, 166, 14, paints.visor),
    box(0, -75, 26, 5, 2.5, colors.textField),
    ...screen,
  )

/**
 * The handle goes first, so the ring covers the place where they join. The glass has a radius of
 * 32, and its edge disappears under the ring, which starts at 28.5.
 */
export const magnifier = group(
  line('M14 14L26 26', shades.lilac, 8),
  line('M27 27L46 46', colors.primary, 14),
  faded(0.3, disc(-10, -10, 32, '#5FD4FF')),
  ring(-10, -10, 33, paints.paper, 9),
  faded(0.8, line('M-30-14A21 21 0 0 1-14-30', colors.white, 4)),
)

/**
 * The shackle's legs run down to y = -6, behind a body that starts at -11, so no gap shows. The
 * darker box reaches 5 units lower than the gold one and reads as its thickness.
 */
export const padlock = group(
  line('M-22-6V-24A22 22 0 0 1 22-24V-6', paints.paper, 12),
  box(0, 23, 80, 62, 16, shades.deepGold),
  box(0, 19, 80, 60, 16, paints.gold),
  disc(0, 14, 8, shades.night),
  line('M0 16V31', shades.night, 7),
  faded(0.7, line('M-31 10Q-31-2-21-2', colors.white, 4)),
)

/**
 * The second path repeats the right half of the outline and closes down the middle, which shades
 * one side like a fold. If the outline changes, both paths must.
 */
export const shield = group(
  path('M0-50Q22-36 42-36V0Q42 34 0 52Q-42 34-42 0V-36Q-22-36 0-50Z', paints.green),
  faded(0.25, path('M0-50Q22-36 42-36V0Q42 34 0 52Z', shades.deepGreen)),
  line('M-17 1L-5 13L19-13', colors.white, 9),
)

/**
 * The flap comes last, over the upper ends of the two folds.
 */
export const envelope = group(
  box(0, 0, 100, 70, 10, paints.paper),
  line('M-45 30L-12-2M45 30L12-2', shades.lilac, 3),
  path('M-47-32Q-44-35-40-35H40Q44-35 47-32L7 7Q0 13-7 7Z', paints.purple),
)

/** A speech bubble, 84 by 56, with its tail at the lower left. */
export const bubble = (fill: string, content: string) =>
  group(
    path(
      'M-24-28H24Q42-28 42-10V10Q42 28 24 28H-12L-30 41V27Q-42 23-42 10V-10Q-42-28-24-28Z',
      fill,
    ),
    content,
  )

/**
 * Spans 47 units, which leaves room on both sides within `bubble`.
 */
export const dots = (fill: string) => group(...[-18, 0, 18].map(x => disc(x, 0, 5.5, fill)))

/**
 * The second stroke stops early, like the last line of a paragraph.
 */
export const writing = (color: string) => line('M-24-8H24M-24 8H6', color, 6)

/**
 * The lower edge zigzags between y = 50 and y = 42, like torn paper.
 */
export const receipt = group(
  path(
    'M-32-50H32Q40-50 40-42V50L27 42L13 50L0 42L-13 50L-27 42L-40 50V-42Q-40-50-32-50Z',
    paints.paper,
  ),
  line('M-26-32H4', colors.primaryPurple, 7),
  line('M-26-12H6M18-12H26M-26 2H0M18 2H26', shades.lilac, 5),
  line('M-26 24H-12M8 24H26', colors.primary, 6),
)

/** A framed landscape, 100 by 80; `id` must be unique within the drawing. */
export const photo = (id: string, sky = paints.sky, hills = paints.green, frame = paints.paper) =>
  group(
    box(0, 0, 100, 80, 12, frame),
    clipped(
      id,
      box(0, 0, 88, 68, 7, sky),
      box(0, 0, 88, 68, 0, sky),
      faded(0.9, disc(22, -15, 8, shades.cream)),
      path('M-52 36L-16-10L8 18L22 4L52 36Z', hills),
    ),
  )

/**
 * The green wedge has its tip at the dial's centre, 0, 6, and a radius of 30. Its arc ends at 26,
 * -9, which is a sixth of a turn. It is drawn before the hands and the marks so that they stay
 * visible.
 */
export const stopwatch = group(
  line('M0-36V-48M-9-49H9M28-28L35-35', shades.lilac, 8),
  disc(0, 6, 44, paints.sky),
  disc(0, 6, 35, paints.paper),
  path('M0 6V-24A30 30 0 0 1 26-9Z', paints.green),
  line('M0-16V6L19-5', shades.night, 5),
  line('M-27 6H-23M0 33V29M27 6H23', shades.lilac, 4),
)

/**
 * Built from back to front: the flames and fins start behind the hull, which hides their inner
 * ends. The nose repeats the hull's tip at 0, -58, so the two have to move together.
 */
export const rocket = group(
  path('M-12 30Q-14 52 0 70Q14 52 12 30Z', paints.orange),
  path('M-6 30Q-7 44 0 54Q7 44 6 30Z', shades.cream),
  mirrored(path('M16 0Q38 12 36 40L14 26Z', paints.green)),
  path('M0-58Q34-26 16 32H-16Q-34-26 0-58Z', paints.paper),
  path('M0-58Q12-46 17-32H-17Q-12-46 0-58Z', paints.purple),
  stroked(disc(0, -9, 10, paints.sky), shades.deepPurple, 4),
)

/**
 * The stripes follow the slanting sides: the edge moves out 24 units over a height of 84, so at y
 * = 11 it is near 22, where the second stripe begins.
 */
export const cone = group(
  path('M-6-44Q0-52 6-44L30 40H-30Z', paints.orange),
  path('M-13-19H13L18-3H-18ZM-22 11H22L26 26H-26Z', colors.white),
  box(0, 43, 84, 11, 5, colors.soonOrange),
)

/**
 * The green grip and the gold rim are drawn over the two ends of the horn and hide its straight
 * cuts.
 */
export const megaphone = group(
  line('M-22 12L-16 38', shades.deepPurple, 13),
  path('M-20-16Q10-18 32-38V38Q10 18-20 16Z', paints.paper),
  box(-30, 0, 30, 34, 12, paints.green),
  box(33, 0, 12, 84, 6, paints.gold),
  line('M50-18L60-25M53 0H65M50 18L60 25', shades.cream, 5),
)

/**
 * The wide stroke in the same gold rounds the triangle's corners and adds 8 units all round, so
 * the sign reaches from y = -44 to 43.
 */
export const warningSign = group(
  stroked(path('M0-36L41 35H-41Z', paints.gold), paints.gold, 16),
  line('M0-12V11', shades.night, 9),
  disc(0, 26, 5, shades.night),
)

/** Three rising bars under an arrow, standing on y = 44. */
export const growthChart = group(
  box(-32, 30, 24, 28, 6, paints.paper),
  box(0, 20, 24, 48, 6, paints.paper),
  box(32, 8, 24, 72, 6, paints.green),
  line('M-44 0L-18-24L-6-16L20-44M5-45H21V-29', colors.textWarning, 6),
)

/** A row of boxes for the digits of a code, 130 wide. */
export const codeField = group(
  box(0, 0, 130, 36, 18, paints.paper),
  ...[-42, -14, 14, 42].map(x => at(x, 0, glyph('asterisk', colors.primaryPurple, 20))),
)
