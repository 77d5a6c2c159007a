/**
 * The "Instant" and "Kilat" labels of products, and the pictures that tell sellers why these
 * services are worth offering.
 */
import {cart, coinStack, gem, goldCoin, medal, voucher} from './goods.ts'
import {centred, glyph} from './icon.ts'
import {colors, paints, shades} from './paints.ts'
import {bolt, heart, seal, spot, star} from './stage.ts'
import {at, box, group, sized, text} from './svg.ts'
import {growthChart, stopwatch, writing} from './tools.ts'

/**
 * Shared by the plate and the bare lettering, so both versions keep the same spacing. The bolt is
 * 13 wide and centred at -20.5, so it spans -27 to -14.
 */
const instantWords = group(
  at(-20.5, 0, glyph('lightning-fill', colors.textWarning, 13)),
  text(5.5, 0, 'Instant', 12.8, colors.white),
)

/**
 * A radius of 10 is half the height of 20, which turns the short ends into full half circles.
 */
const instantPlate = group(box(0, 0, 62, 20, 10, colors.backgroundBenefit), instantWords)

const kilatPlate = group(
  box(0, 0, 62, 20, 10, '#1384E0'),
  at(-16, 0, glyph('timer-fill', colors.white, 14)),
  text(8, 0, 'Kilat', 14.5, colors.white),
)

/**
 * 372 pixels over 62 units gives 6 pixels a unit, so the badge is saved 372 by 120.
 */
export const instantBadge = sized(372, centred(62, 20, instantPlate))
export const kilatBadge = sized(372, centred(62, 20, kilatPlate))
/**
 * Has no plate behind it, so the white word needs a dark ground. The width stays 62 to keep the
 * scale of the full badge.
 */
export const instantLettering = sized(372, centred(62, 16, instantWords))

export const soonBadge = sized(
  160,
  centred(32, 14, box(0, 0, 32, 14, 7, colors.soonOrange), text(0, 0, 'SOON', 10, colors.white)),
)

export const standOut = spot(
  box(-4, 2, 76, 100, 12, paints.paper),
  box(-4, -14, 64, 56, 8, paints.visor),
  at(-4, -14, gem, 0.46),
  at(-8, 32, writing(shades.lilac), 0.9),
  at(36, -42, star, 1.1, 14),
)

export const drawBuyers = spot(
  at(4, -16, gem, 0.5, -10),
  at(-2, 10, cart, 0.85),
  at(40, -42, heart, 0.9, 14),
)

/**
 * Later layers cover earlier ones: the orange seal, 24 in radius after scaling, hides the middle
 * of the gear.
 */
export const automatic = spot(
  at(-6, -4, glyph('gear-six-fill', paints.paper, 104)),
  at(-6, -4, seal('lightning-fill', paints.orange), 1.2),
  at(38, 36, seal('check', paints.green)),
)

export const saveTime = spot(
  at(-6, -6, stopwatch, 0.98),
  at(30, 38, voucher(paints.orange), 0.58, -14),
)

export const sellMore = spot(
  at(2, -2, growthChart, 1),
  at(-38, 46, coinStack(2), 0.75),
  at(46, 38, goldCoin, 0.3),
)

/**
 * The medal has the same place and scale as in `rewardBadge`; change both together to keep them
 * matching.
 */
export const trusted = spot(at(0, 2, medal, 1.08), at(42, 20, seal('check', paints.green), 0.85))

export const rewardBadge = spot(at(0, 2, medal, 1.08), at(44, -36, bolt, 0.7, 12))
