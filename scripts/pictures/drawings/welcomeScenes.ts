/** Illustrations of the first start, sign-in and the opening of a store. */
import {bankCard, coinStack, gamepad, gem, gift, goldCoin, shop, voucher} from './goods.ts'
import {logoMark} from './logo.ts'
import {mascot} from './mascot.ts'
import {colors, paints, shades} from './paints.ts'
import {heart, scene, seal, sparkle, star, tile} from './stage.ts'
import {at, box, faded, line, text} from './svg.ts'
import {bubble, codeField, envelope, padlock, phone, receipt, shield} from './tools.ts'

/**
 * The content is 72 wide on a display of 86, which leaves a margin of 7. Scaled tiles measure 32.8
 * and stand 38 apart in both directions, so the gaps between them are equal, at 5.2.
 */
const shopScreen = phone(
  box(0, -45, 72, 38, 8, paints.purple),
  at(-19, -45, logoMark, 0.26),
  line('M2-51H26M2-40H16', colors.white, 4),
  at(-19, 0, tile('game-controller-fill', paints.green), 0.82),
  at(19, 0, tile('sword-fill', paints.orange), 0.82),
  at(-19, 38, tile('sketch-logo-fill', paints.sky), 0.82),
  at(19, 38, tile('ticket-fill', paints.rose), 0.82),
  box(0, 69, 72, 11, 5.5, colors.primary),
)

/**
 * Layers run from back to front, so the mascot stands before the phone. Positions count from the
 * middle of the scene, whose edges are at 150 across and 112.5 down.
 */
export const findGoods = scene(
  at(48, 0, shopScreen, 1.02, 6),
  at(-52, 20, mascot('happy', 'wave'), 0.9),
  at(118, -42, gem, 0.42, 16),
  at(116, 62, voucher(paints.orange), 0.5, -16),
  at(-100, -70, gamepad, 0.5, -18),
  at(-24, -82, goldCoin, 0.24),
)

/**
 * The label has to stay short: it is centred, and nothing wraps or shrinks it to the display.
 */
const paidScreen = phone(
  at(0, -34, seal('check', paints.green), 1.2),
  text(0, 8, 'Berhasil', 17, colors.white),
  faded(0.6, line('M-28 30H0M16 30H28M-28 43H-8M16 43H28', shades.lilac, 4)),
  box(0, 66, 68, 13, 6.5, colors.primaryPurple),
)

/**
 * The bank card comes before the phone, which therefore covers the part where they overlap.
 */
export const paySafely = scene(
  at(-88, -44, bankCard, 0.76, -18),
  at(-14, 0, paidScreen, 1.02, -5),
  at(84, 30, mascot('wink', 'rest'), 0.78),
  at(-82, 52, shield, 0.74, -6),
  at(72, -74, goldCoin, 0.32, 12),
  at(110, -54, goldCoin, 0.2, -12),
)

export const sellGoods = scene(
  at(-42, 12, shop('BUKA'), 1.18),
  at(76, 28, mascot('happy', 'cheer'), 0.8),
  at(-118, 84, coinStack(4), 0.9),
  at(-84, 90, coinStack(2), 0.9),
  at(58, -78, goldCoin, 0.34, -12),
  at(104, -62, goldCoin, 0.24, 14),
)

/**
 * The code field is about 124 wide after scaling, more than the phone, so it is laid over it and
 * not passed in as screen content. Both turn by -6 to stay parallel.
 */
export const confirmCode = scene(
  at(-52, 2, phone(at(0, -30, seal('chat-circle-dots-fill', paints.green), 1.2)), 1, -6),
  at(-56, 28, codeField, 0.95, -6),
  at(68, 22, mascot('calm', 'showLeft'), 0.86),
)

/**
 * The poses and positions belong together: the left one's raised hand and the right one's
 * outstretched hand both land close to x = 0 and overlap there. Moving either mascot parts them.
 */
export const twoFriends = scene(
  at(-62, 20, mascot('happy', 'wave'), 0.9, -3),
  at(62, 20, mascot('wink', 'showLeft', {skin: 'pobbina'}), 0.9, 3),
  at(0, -74, heart, 0.9),
)

export const virtualReality = scene(
  at(0, 8, mascot('goggles', 'cheer'), 1.04, -3),
  at(-104, -36, gamepad, 0.52, -20),
  at(104, -40, gem, 0.42, 18),
  at(-94, 52, goldCoin, 0.28, -10),
  at(98, 50, star, 0.85, 14),
)

/**
 * The code field covers the foot of the padlock. Its lower edge is at about 89, just above the
 * floor at 94.
 */
export const lockedWithPin = scene(
  at(0, -12, padlock, 1.6),
  at(0, 68, codeField, 1.15),
  at(86, -30, shield, 0.4, 12),
  sparkle(-84, -24, 11),
)

/**
 * Round ends lengthen each dash by the line's width: 10 and 9 show as dashes of 14 with gaps of 5.
 */
export const letterSent = scene(
  line('M-128 52Q-100 70-74 36M-112 4H-84M-100-16H-76', shades.lilac, 4, '10 9'),
  at(12, 4, envelope, 1.45, -10),
  at(76, -52, seal('check', paints.green), 1.2),
)

export const reward = scene(
  at(-48, 16, mascot('love', 'cheer'), 0.94),
  at(70, 52, gift, 0.86),
  at(62, -32, goldCoin, 0.42, 10),
  at(106, -14, goldCoin, 0.24, -14),
  at(40, -80, star, 0.7, 12),
)

/**
 * The coin is drawn over the receipt, and the seal over both, so the tick is never hidden.
 */
export const paidWithCoins = scene(
  at(52, 6, receipt, 1.25, 8),
  at(-36, 26, goldCoin, 1.2, -8),
  at(94, 62, seal('check', paints.green), 1.3),
)

/**
 * The bubble stands to the right of the mascot because its tail is at the lower left. The text is
 * scaled with it, from 28 to 22.4.
 */
export const greeting = scene(
  at(-8, 8, mascot('calm', 'wave'), 1.04),
  at(98, -58, bubble(paints.paper, text(0, 0, 'Halo!', 28, shades.deepPurple)), 0.8, 6),
)
