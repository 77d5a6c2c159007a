/** Illustrations for lists without rows and for things that went wrong. */
import {cart, gamepad, gem, openCrate, shop, voucher} from './goods.ts'
import {centred, glyph} from './icon.ts'
import {mascot, mascotHead} from './mascot.ts'
import {colors, paints, shades} from './paints.ts'
import {heart, scene, seal, star} from './stage.ts'
import {at, box, faded, group, hexagon, line, sized, stroked, text} from './svg.ts'
import {
  bubble,
  cone,
  dots,
  magnifier,
  megaphone,
  phone,
  photo,
  receipt,
  rocket,
  shield,
  warningSign,
  writing,
} from './tools.ts'

/**
 * Centred on the origin, so that each scene can place, scale and turn it with `at`.
 */
const question = text(0, 0, '?', 44, shades.lilac)

/**
 * The prongs are drawn first, and the body covers their roots. They lie at 7 above and below the
 * middle, as do the socket's slots, so the two line up as long as a scene gives them the same
 * height and scale.
 */
const plug = group(line('M14-7H28M14 7H28', shades.lilac, 5), box(0, 0, 32, 30, 9, paints.green))
const socket = group(box(0, 0, 30, 38, 9, paints.paper), line('M-7-7H1M-7 7H1', shades.night, 5))

/**
 * Shown wherever something could not be loaded. There can be many reasons, so the picture hints at
 * none.
 */
export const unplugged = scene(
  line('M-52 70Q-6 104 10 74T38 54M112 54Q138 58 132 92', colors.shades4, 5),
  at(-58, 18, mascot('dizzy', 'shrug'), 0.92, -4),
  at(46, 54, plug),
  at(106, 54, socket),
  line('M72 26L68 17M84 24V12M96 24L101 16', colors.textWarning, 3.5),
  at(66, -50, bubble(paints.paper, text(0, 0, '?!', 44, shades.deepPurple)), 0.95, 5),
)

/**
 * The question mark lies over the magnifier, 7 to the left of its centre and 9 above it. If you
 * move, scale or turn the magnifier, move the mark too.
 */
export const nothingFound = scene(
  at(72, 56, openCrate, 0.8),
  at(-56, 18, mascot('puzzled', 'showRight'), 0.92),
  at(74, -26, magnifier, 0.76, 10),
  at(67, -35, question, 0.8),
)

export const nothingBrowsed = scene(
  at(58, 2, phone(at(0, -8, question, 1.5), at(0, 44, writing(colors.textField))), 0.98, 6),
  at(-56, 20, mascot('puzzled', 'shrug'), 0.9),
)

/**
 * A scale inside a scale multiplies: the gamepad ends up at 0.42 × 1.12, about 0.47 of its size.
 * The outer group keeps it in place on the magnifier when both are moved.
 */
export const startSearching = scene(
  at(-52, 16, mascot('calm', 'showRight'), 0.94),
  at(68, -16, group(at(0, 0, magnifier, 1, 90), at(10, -10, gamepad, 0.42)), 1.12),
  at(104, 62, gem, 0.34, 14),
  at(-106, -68, voucher(), 0.4, -18),
)

export const noChats = scene(
  at(-34, 16, mascot('calm', 'wave'), 0.94),
  at(74, -56, bubble(paints.paper, dots(colors.primaryPurple)), 0.9, 4),
  at(96, 18, bubble(paints.green, writing(colors.white)), 0.66, -4),
)

export const noComplaints = scene(
  at(-44, 16, mascot('happy', 'showRight'), 0.94),
  at(72, 22, shield, 1.05, 6),
  at(62, -66, heart, 0.7, 12),
)

/**
 * The second letter is larger, higher and further right, so the snore seems to rise from the
 * sleeper.
 */
export const noRecords = scene(
  at(62, 18, receipt, 1.25, 7),
  at(-54, 20, mascot('asleep', 'rest'), 0.9, -4),
  text(-4, -62, 'z', 24, shades.lilac),
  text(14, -80, 'Z', 30, shades.lilac),
)

/**
 * The dotted line is the butterfly's path: it starts at (62, 14), just above the back rim of the
 * crate at 46 - 30 = 16, and ends next to the butterfly. Moving the crate or the butterfly means
 * redrawing it.
 */
export const noProducts = scene(
  at(62, 46, openCrate, 1),
  at(-62, 22, mascot('sad', 'shrug'), 0.88),
  line('M62 14C40-14 92-16 76-38S50-60 78-70', shades.lilac, 3, '1 8'),
  at(92, -72, glyph('butterfly-fill', paints.green, 26), 1, 30),
)

export const noStore = scene(
  at(44, 20, shop('TUTUP'), 1.06),
  at(-78, 30, mascot('puzzled', 'shrug'), 0.78),
  at(-40, -66, question, 0.9, 14),
)

export const noCollectibles = scene(
  stroked(hexagon(66, -2, 62, colors.backgroundImage), shades.lilac, 3, '8 9'),
  faded(0.7, at(66, 0, gem, 0.66)),
  at(-62, 22, mascot('puzzled', 'showRight'), 0.88),
)

/**
 * The stars are 21 in size and 24 apart, which leaves gaps of about 3 before the bubble's scale of
 * 1.3 enlarges them.
 */
const emptyStars = group(...[-24, 0, 24].map(x => at(x, 0, glyph('star', shades.deepPurple, 21))))

export const noReviews = scene(
  at(-50, 18, mascot('calm', 'showRight'), 0.92),
  at(72, -34, bubble(paints.paper, emptyStars), 1.3, 4),
  at(84, 60, star, 1.1, 14),
)

export const emptyCart = scene(
  at(64, 34, cart, 1.08),
  at(-64, 22, mascot('sad', 'showRight'), 0.88),
  at(72, -42, question, 1, 12),
)

/**
 * Reads as 404: the mascot between the two fours stands for the zero, so all three must stay
 * centred around x = 0.
 */
export const pageMissing = scene(
  text(-94, 14, '4', 150, paints.paper),
  text(94, 14, '4', 150, paints.paper),
  at(0, 22, mascot('dizzy', 'rest'), 0.86),
)

export const comingSoon = scene(
  at(-52, 18, mascot('wink', 'showRight'), 0.92),
  at(78, -8, rocket, 1.12, 24),
  at(-4, -84, star, 0.55, -10),
)

/**
 * The wrench comes after the mascot, so it lies on top where they overlap.
 */
export const maintenance = scene(
  at(0, 14, mascot('calm', 'wave'), 0.96),
  at(72, 0, glyph('wrench-fill', paints.paper, 50), 1, -20),
  at(-96, 60, cone, 0.7),
  at(100, 66, warningSign, 0.58),
  at(-98, -36, glyph('gear-six-fill', paints.slate, 54)),
)

export const reported = scene(
  at(-48, 16, mascot('calm', 'showRight'), 0.94),
  at(58, 4, megaphone, 0.95, -14),
  at(44, -74, seal('check', paints.green), 0.85),
)

export const sorry = scene(
  at(-10, 10, mascot('sad', 'plead'), 1.02, -4),
  at(96, -58, bubble(paints.paper, text(0, 0, 'Maaf', 28, shades.deepPurple)), 0.8, 6),
)

export const oops = scene(
  at(-10, 10, mascot('shocked', 'cheer'), 1.02, -4),
  at(98, -60, bubble(paints.gold, text(0, 0, 'Ups!', 30, shades.night)), 0.8, 8),
)

/** Shown in place of a picture that can't be loaded, so its colours are quiet. */
export const missingPicture = sized(
  480,
  centred(
    160,
    160,
    at(0, -18, mascotHead('dizzy', 'phantom'), 0.56),
    at(0, 22, photo('missing', colors.darkBlue, colors.shades4, colors.shades4), 0.9, -4),
  ),
)
