/** Things of the marketplace, each about 100 across around the origin. */
import {glyph} from './icon.ts'
import {coin} from './logo.ts'
import {colors, paints, shades} from './paints.ts'
import {at, box, disc, faded, group, line, mirrored, oval, path, stroked, text} from './svg.ts'

export const goldCoin = coin()

/**
 * Index 0 is the bottom coin, with its face at the origin. Each next one lies 10 higher and covers
 * part of the one below, so the stack grows upwards: three coins reach from 15 at the foot to -28
 * at the top. A count of 0 gives an empty group.
 */
export function coinStack(count: number) {
  const layer = (y: number) =>
    group(
      oval(0, y + 7, 24, 8, shades.deepGold),
      box(0, y + 3.5, 48, 7, 0, shades.deepGold),
      oval(0, y, 24, 8, paints.gold),
    )
  return group(...Array.from({length: count}, (_, index) => layer(-index * 10)))
}

export const gamepad = group(
  at(0, 4, gamepadShell('#A99BE8')),
  gamepadShell(paints.paper),
  line('M-33-5H-17M-25-13V3', shades.deepPurple, 6),
  disc(25, -12, 4, colors.primary),
  disc(33, -4, 4, colors.statusWaiting),
  disc(25, 4, 4, '#F0508C'),
  disc(17, -4, 4, colors.bluePurple),
)

/**
 * Has to stay a function declaration: `gamepad` calls it further up while the file loads, when a
 * `const` would not be set yet.
 */
function gamepadShell(fill: string) {
  return path(
    'M-26-26H26Q42-26 47-6L51 16Q52 30 40 30Q33 30 22 16H-22Q-33 30-40 30Q-52 30-51 16L-47-6Q-42-26-26-26Z',
    fill,
  )
}

/**
 * The facets reuse the outline's corners, such as (-46, -8) and (0, 40), so a change to the
 * outline has to be repeated in them.
 */
export const gem = group(
  path('M-26-32H26L46-8L0 40L-46-8Z', paints.sky),
  faded(0.45, path('M-26-32L-16-8H-46ZM0-32L16-8H-16ZM26-32L46-8H16Z', colors.white)),
  faded(0.22, path('M-16-8H16L0 40Z', colors.white)),
)

export const voucher = (face = paints.green) =>
  group(
    path(
      'M-42-28H42Q50-28 50-20V-8A8 8 0 0 0 50 8V20Q50 28 42 28H-42Q-50 28-50 20V8A8 8 0 0 0-50-8V-20Q-50-28-42-28Z',
      face,
    ),
    faded(0.7, line('M22-20V22', colors.white, 2.5, '3 7')),
    at(-11, 0, glyph('percent', colors.white, 38)),
  )

export const bankCard = group(
  box(0, 0, 100, 64, 10, paints.green),
  box(-28, -8, 20, 15, 4, paints.gold),
  line('M-38 17H-22M-14 17H2', colors.white, 5),
  faded(0.75, disc(25, 15, 8, colors.white), disc(35, 15, 8, shades.cream)),
)

/**
 * From -26 to 48, the ribbon runs from the top of the lid to the bottom of the box. Only the right
 * half of the bow is given; `mirrored` adds the left.
 */
export const gift = group(
  box(0, 18, 76, 60, 8, paints.purple),
  faded(0.6, box(0, -3, 76, 8, 0, shades.deepPurple)),
  box(0, -15, 90, 22, 7, paints.purple),
  box(0, 11, 16, 74, 0, paints.green),
  mirrored(line('M0-28C10-54 34-48 26-34Q20-28 0-28', colors.lightGreen, 7)),
)

/**
 * Drawn from back to front: the dark inside, the side flaps, the front, and the front flap with
 * its shadow, from 8 to 14, right below its edge.
 */
export const openCrate = group(
  path('M-44-14L-30-30H30L44-14Z', '#8A4A10'),
  mirrored(path('M44-14L30-30L52-42L68-24Z', '#FFD27A')),
  box(0, 17, 88, 62, 5, paints.gold),
  path('M-44-14H44L52 8H-52Z', '#FFE39A'),
  faded(0.3, box(0, 11, 88, 6, 0, shades.deepGold)),
  line('M-32 29H-14M-32 37H-22', shades.deepGold, 4),
)

export const cart = group(
  faded(0.25, path('M-38-26H52L42 18H-28Z', shades.lilac)),
  faded(0.6, line('M-14-24L-10 16M8-24V16M30-24L25 16M-32-4H46', shades.lilac, 3)),
  line('M-58-42H-42L-25 32H40M-38-26H52L42 18H-28', colors.white, 6),
  ...[-17, 32].map(x => disc(x, 46, 9, paints.green) + disc(x, 46, 3, shades.night)),
)

/** A shop front, 140 wide and 130 high. */
export function shop(sign: string) {
  // Each stripe is 20 wide at the top and 24 below, so the awning spreads from 120 to 144. Stripe
  // 0 goes from -60 to -40 above and from -72 to -48 below. The arc rounds its lower end.
  const stripe = (index: number) =>
    path(
      `M${-60 + index * 20}-44h20L${-48 + index * 24}-18v4a12 12 0 0 1-24 0v-4Z`,
      index % 2 ? colors.white : paints.green,
    )

  return group(
    box(0, 16, 124, 92, 6, paints.paper),
    faded(0.25, box(0, -8, 124, 22, 0, shades.deepPurple)),
    box(-20, 27, 60, 38, 6, paints.visor),
    at(-20, 26, gamepad, 0.4),
    box(36, 35, 30, 54, 6, paints.purple),
    disc(28, 38, 2.5, shades.cream),
    box(0, 63, 140, 8, 4, shades.deepPurple),
    ...[0, 1, 2, 3, 4, 5].map(stripe),
    stroked(box(0, -54, 76, 24, 8, paints.purple), shades.lilac, 2),
    text(0, -54, sign, 18, colors.white),
  )
}

export const trophy = group(
  mirrored(line('M28-34H46Q48-4 20 0', shades.deepGold, 7)),
  box(0, 22, 14, 28, 3, shades.deepGold),
  path('M-32-46H32V-18Q32 14 0 14Q-32 14-32-18Z', paints.gold),
  box(0, -46, 72, 9, 4.5, shades.cream),
  at(0, -17, glyph('star-fill', colors.white, 28)),
  box(0, 41, 56, 18, 5, paints.purple),
  box(0, 41, 24, 6, 3, shades.cream),
)

/**
 * The dark disc is 2 larger and 2 lower than the gold one. Their tops meet at -50, and at the
 * bottom 4 of it stick out as a thick edge.
 */
export const medal = group(
  mirrored(path('M2 10L22 4L36 46L22 42L14 54Z', paints.green)),
  disc(0, -12, 38, shades.deepGold),
  disc(0, -14, 36, paints.gold),
  disc(0, -14, 26, paints.purple),
  at(0, -15, glyph('star-fill', colors.white, 32)),
)
