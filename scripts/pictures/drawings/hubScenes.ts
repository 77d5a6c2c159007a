/** Illustrations of the social hub and the arena. */
import {gamepad, gem, gift, trophy} from './goods.ts'
import {centred, glyph} from './icon.ts'
import {mascot, mascotHead} from './mascot.ts'
import {colors, paints, shades} from './paints.ts'
import {heart, scene, seal, sparkle, spot, star, tile} from './stage.ts'
import {at, disc, faded, group, sized} from './svg.ts'
import {bubble, dots, photo, rocket, writing} from './tools.ts'

export const hubWelcome = scene(
  at(-60, 28, mascot('happy', 'wave'), 0.8),
  at(60, 28, mascot('love', 'showLeft', {skin: 'pobbina'}), 0.8),
  at(-8, -76, bubble(paints.paper, dots(colors.primaryPurple)), 0.66, -4),
  at(-100, -62, seal('thumbs-up-fill', paints.sky), 0.8, -14),
  at(104, -56, heart, 0.8, 14),
)

/**
 * The lilac row lies behind the white one, and the radii alternate between small and large to make
 * an uneven edge.
 */
const clouds = group(
  ...[-96, -62, -24, 18, 58, 94].map((x, index) => disc(x, 84, index % 2 ? 22 : 15, shades.lilac)),
  ...[-76, -42, -2, 38, 76].map((x, index) => disc(x, 91, index % 2 ? 19 : 15, colors.white)),
)

/**
 * The clouds come after the rocket and the mascot, so they lie in front wherever they overlap.
 */
export const liftOff = scene(
  at(52, -18, rocket, 1.45, 16),
  at(-58, 4, mascot('happy', 'cheer'), 0.84, -8),
  clouds,
  at(116, 6, star, 0.6, 14),
)

export const sharePost = spot(
  at(-6, 0, photo('post'), 0.95, -8),
  at(38, 34, seal('paper-plane-tilt-fill', paints.purple), 1.05),
)

export const shareFun = spot(
  at(0, 14, gamepad, 1.05, -10),
  at(32, -38, seal('play-fill', paints.rose), 0.9),
  at(-16, -40, star, 0.6, -12),
)

export const react = spot(
  at(-24, 14, seal('thumbs-up-fill', paints.sky), 1.6, -10),
  at(26, -24, seal('heart-fill', paints.rose), 1.35, 10),
  at(32, 34, seal('smiley', paints.orange), 0.95),
)

export const comment = spot(
  at(-14, -20, bubble(paints.paper, writing(colors.primaryPurple)), 0.95),
  at(24, 24, bubble(paints.green, dots(colors.white)), 0.78),
)

export const muchMore = spot(
  at(0, 16, gift, 0.8),
  at(-42, -18, gem, 0.3, -16),
  at(40, -32, tile('plus', paints.orange), 0.7, 12),
  at(-4, -46, star, 0.6),
)

export const levelUp = spot(
  at(-4, 4, mascot('happy', 'cheer'), 0.72),
  at(50, -44, glyph('caret-double-up', colors.lightGreen, 30)),
)

/**
 * The held gamepad is placed in the mascot's own coordinates and scaled with it: 0.62 × 0.94 makes
 * about 0.58.
 */
export const champion = scene(
  at(-50, 16, mascot('wink', 'hold', {held: at(0, 46, gamepad, 0.62)}), 0.94),
  at(72, 34, trophy, 1.15),
  at(72, -56, star, 0.8),
  sparkle(36, -72, 7),
)

/**
 * Three pixels per point. The corners are 60 × √2, about 85, from the middle, so the disc of 90
 * fills the whole square. The purple disc's centre, 62, lies below the edge at 60, so only its
 * upper part shows, as shoulders under the head.
 */
export const defaultAvatar = sized(
  360,
  centred(
    120,
    120,
    disc(0, 0, 90, paints.slate),
    faded(0.3, disc(0, 0, 46, colors.blue)),
    disc(0, 62, 34, paints.purple),
    at(0, 15, mascotHead('calm'), 0.66),
  ),
)
