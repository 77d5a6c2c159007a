/** Wide pictures with words, and the backgrounds of whole screens. */
import {gamepad, gem, goldCoin, voucher} from './goods.ts'
import {centred, glyph} from './icon.ts'
import {mascot} from './mascot.ts'
import {colors, glow, paints, shades} from './paints.ts'
import {bolt, sparkle, tile} from './stage.ts'
import {at, box, clipped, faded, group, hexagon, line, path, sized, stroked, text} from './svg.ts'
import {phone, stopwatch} from './tools.ts'

const hexagonRings = (x: number, y: number, color: string, ...radii: number[]) =>
  group(...radii.map(radius => stroked(hexagon(x, y, radius, 'none'), color, 1.2)))

/**
 * The three hexagons share a centre, and their faint white adds up: about 7% in the outer ring,
 * 14% in the middle one and 20% inside. The corners are square; a banner that wants round ones has
 * to clip this.
 */
const bannerGround = (width: number, height: number, fill: string) =>
  group(
    box(0, 0, width, height, 0, fill),
    ...[150, 112, 76].map(radius => faded(0.07, hexagon(96, 8, radius, colors.white))),
    sparkle(22, -68, 6),
    sparkle(158, 62, 5),
  )

/**
 * Invites a seller to apply for the "Instant" or the "Kilat" label. The carousel on the seller's
 * store screen shows it at 350 by 200.
 */
function labelBanner(fill: string, title: string, promise: [string, string], artwork: string) {
  // The origin is the middle, so the left edge is at -175 and the words begin about 22 further in.
  // The button is placed by its centre: 120 wide at -93, it starts at -153, in line with the
  // words. Only the ground and the artwork are clipped to the round corners.
  return centred(
    350,
    200,
    clipped('banner', box(0, 0, 350, 200, 14, fill), bannerGround(350, 200, fill), artwork),
    text(-153, -62, 'AKTIFKAN FITUR', 14, colors.limeGreen, 'start'),
    text(-154, -34, title, 32, colors.white, 'start'),
    ...promise.map((words, row) => text(-153, row * 18, words, 15, '#E6E0FF', 'start')),
    box(-93, 58, 120, 32, 16, paints.green),
    text(-93, 58, 'Ajukan Sekarang', 14, shades.night),
  )
}

export const instantBanner = labelBanner(
  paints.dusk,
  'Instant',
  ['Kode voucher terkirim', 'otomatis ke pembeli'],
  group(
    at(92, 22, mascot('wink', 'cheer'), 0.8),
    at(144, -58, bolt, 1.3, 12),
    at(26, -32, voucher(), 0.4, -20),
  ),
)

export const kilatBanner = labelBanner(
  paints.ocean,
  'Proses Kilat',
  ['Selesaikan pesanan dalam', '10 menit, jualan makin laku'],
  group(at(92, 26, mascot('happy', 'wave'), 0.76), at(138, -54, stopwatch, 0.54, 12)),
)

/**
 * The arguments are what the phone's screen shows, placed from the phone's own middle, so they
 * shrink and tilt with it in the banner.
 */
const topUpScreen = phone(at(0, -24, bolt, 1.7), box(0, 40, 64, 16, 8, colors.primary))

export const quellipBanner = centred(
  390,
  183,
  bannerGround(390, 183, paints.ocean),
  text(-172, -34, 'Quellip', 46, colors.white, 'start'),
  text(-171, 8, 'Beli ini itu jadi', 19, '#E6E0FF', 'start'),
  text(-171, 34, 'SAT SET SAT SET!', 22, colors.lightGreen, 'start'),
  at(134, 2, topUpScreen, 0.82, 10),
  at(62, 24, mascot('wink', 'showRight'), 0.68),
  at(66, -64, goldCoin, 0.22),
)

/**
 * Drawings are strings of SVG, so `+` lays the bolt over the hexagon and `at` moves both as one.
 */
export const quellipMark = centred(
  220,
  90,
  at(-72, 0, hexagon(0, 0, 36, paints.sky) + bolt),
  text(-30, 0, 'Quellip', 44, colors.white, 'start'),
)

const step = (x: number, symbol: string, face: string, words: string) =>
  group(at(x, -16, tile(symbol, face), 1.4), text(x, 34, words, 16, colors.white))

/**
 * Three columns of 110 fill the width of 330, and the arrows stand on the borders between them, at
 * -55 and 55, level with the tiles.
 */
export const quellipSteps = centred(
  330,
  120,
  step(-110, 'squares-four-fill', paints.purple, 'Pilih Brand'),
  step(0, 'wallet-fill', paints.sky, 'Bayar'),
  step(110, 'check', paints.green, 'Selesai'),
  ...[-55, 55].map(x => at(x, -16, glyph('caret-double-right', colors.shades4, 20))),
)

/** Shown for every feature that is still to come, so it names none of them. */
export const comingSoonRibbon = centred(
  360,
  190,
  line('M-84-95V-10M84-95V-10', colors.shades4, 2.5),
  at(
    0,
    16,
    group(
      stroked(box(0, 0, 250, 66, 16, paints.dusk), colors.blue, 3),
      text(0, 0, 'COMING SOON', 36, colors.white),
    ),
    1,
    -3,
  ),
  sparkle(-142, -10, 9),
  sparkle(142, 44, 7, colors.lightGreen),
)

/**
 * The lines join each pair of tiles and run through the centre at half height. They come first, so
 * that the hexagon hides the stretch behind "VS".
 */
export const arenaPreview = centred(
  330,
  220,
  faded(0.6, line('M-96-44H-66V44H-96M-66 0H66M96-44H66V44H96', colors.arenaRed, 2.5)),
  at(-120, -44, tile('sword-fill', paints.purple), 1.2),
  at(-120, 44, tile('crosshair', paints.green), 1.2),
  at(120, -44, tile('shield-star-fill', paints.sky), 1.2),
  at(120, 44, tile('fire-fill', paints.orange), 1.2),
  stroked(hexagon(0, 0, 48, paints.red), shades.cream, 3),
  text(0, 0, 'VS', 46, colors.white),
)

/**
 * Soft and dark, so that any text on it can be read. It is saved with two pixels per point, not
 * three as other pictures are: soft shapes need no more.
 */
const wallpaper = (...layers: string[]) =>
  sized(780, centred(390, 844, box(0, 0, 390, 844, 0, colors.background), ...layers))

/**
 * Each set of rings lies near the centre of a glow, at the top right and the bottom left. The
 * lower glow is centred at 430, just past the edge at 422, so only part of it shows.
 */
export const signInWallpaper = wallpaper(
  glow(150, -370, 400, colors.primaryPurple, 0.42),
  glow(-190, 430, 300, colors.primary, 0.14),
  faded(0.14, hexagonRings(170, -350, shades.lilac, 70, 115, 160)),
  faded(0.1, hexagonRings(-185, 400, colors.lightGreen, 60, 105)),
)

export const hubWallpaper = wallpaper(
  glow(0, -120, 440, colors.primaryPurple, 0.4),
  glow(190, 420, 280, colors.blueHub, 0.2),
  faded(0.1, hexagonRings(0, -110, shades.lilac, 210, 290, 370)),
  faded(0.2, at(-140, -330, gamepad, 0.5, -20), at(146, -290, gem, 0.36, 16)),
)

/**
 * The order matters: the glow in the background's own colour comes after the two white beams and
 * blots out their lower ends at 200. The rings come last, so it doesn't dim them.
 */
export const arenaWallpaper = wallpaper(
  glow(0, -140, 460, colors.arenaeHeader, 0.6),
  faded(0.05, path('M-195-422H-150L90 200H-110ZM195-422H150L-90 200H110Z', colors.white)),
  glow(0, 200, 260, colors.background, 1),
  faded(0.12, hexagonRings(0, -40, colors.arenaRed, 200, 280)),
)
