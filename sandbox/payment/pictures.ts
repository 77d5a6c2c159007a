/*
 * Serves the payment pictures as SVG drawn on request: a logo for each method and bank, and a
 * QR-like picture for a bill. The path helpers are shared with the code that links to the
 * pictures, so routes and links stay in step. A QR picture depends on nothing but the number in
 * its path; the bill itself isn't looked up.
 */
import {bankLogoPath, BANKS} from '../balance/withdrawals/banks.ts'
import {seededRandom} from '../catalogue/random.ts'
import {createArea} from '../frame/area.ts'
import {svg} from '../media/drawings.ts'
import {drawing} from '../media/routes.ts'
import type {Bill} from './bills.ts'
import {METHODS, type Method} from './methods.ts'

export const logoPath = (method: Method) => `/uploads/payment/${method.code}.svg`
export const qrPath = (bill: Bill) => `/uploads/payment/qr/${bill.number}.svg`

export const paymentPictureRoutes = createArea()

for (const method of METHODS) {
  paymentPictureRoutes.get(logoPath(method), c => drawing(c, drawLogo(method)))
}
for (const bank of BANKS) {
  paymentPictureRoutes.get(bankLogoPath(bank), c => drawing(c, drawLogo(bank)))
}

// `parseInt` stops at the dot, so "88081234567890.svg" gives 88081234567890. Such a 14-digit
// number is still exact as a JavaScript number.
paymentPictureRoutes.get('/uploads/payment/qr/:file{[0-9]+\\.svg}', c =>
  drawing(c, drawQr(parseInt(c.req.param('file'), 10))),
)

function drawLogo({logo: {letters, color}}: Pick<Method, 'logo'>) {
  // Three letters, as in "OVO", need the smaller size to fit. The text's `y` is its baseline, so
  // 0.36 of the size is added to centre the letters: 60 + 46 * 0.36 = 76.56.
  const size = letters.length > 2 ? 34 : 46
  return svg(
    120,
    120,
    `<rect x="8" y="8" width="104" height="104" rx="30" fill="${color}"/>
    <circle cx="60" cy="60" r="44" fill="#fff" opacity="0.14"/>
    <text x="60" y="${60 + size * 0.36}" text-anchor="middle" font-family="sans-serif"
      font-size="${size}" font-weight="bold" fill="#fff">${letters}</text>`,
  )
}

const MODULES = 29
const MARGIN = 3
const MODULE_SIZE = 16
const EYE = 7
/**
 * The top left corners of the three eyes. The fourth corner of the square has none, as in a real
 * QR code.
 */
const EYE_CORNERS = [
  [0, 0],
  [MODULES - EYE, 0],
  [0, MODULES - EYE],
] as const

/** Draws what looks like a QR code, different for each bill. No scanner can read it. */
function drawQr(seed: number) {
  // The remainder keeps the seed between 1 and 1,000,003, so it is never 0.
  const random = seededRandom(1 + (seed % 1_000_003))

  function isDark(x: number, y: number) {
    const fromEyes = EYE_CORNERS.map(([left, top]) =>
      Math.max(Math.abs(x - left - 3), Math.abs(y - top - 3)),
    )
    // The distance in square rings from the centre of the nearest eye, which lies 3 modules in
    // from its corner.
    const ring = Math.min(...fromEyes)
    // Rings 0 and 1 are the dark core, 2 is light, 3 is the dark frame and 4 the light border.
    // With the first eye, (0, 0) is in ring 3 and dark, (1, 1) in ring 2 and light. Beyond that
    // `random` decides, so the order in which modules are visited shapes the picture.
    return ring > 4 ? random() < 0.5 : ring !== 2 && ring !== 4
  }

  const squares = Array.from({length: MODULES ** 2}, (_, index) => {
    const [x, y] = [index % MODULES, Math.floor(index / MODULES)]
    return isDark(x, y) ? `M${x + MARGIN} ${y + MARGIN}h1v1h-1z` : ''
  })
  // (29 + 2 * 3) * 16 = 560 pixels. The path is written in modules and scaled up.
  const side = (MODULES + 2 * MARGIN) * MODULE_SIZE
  return svg(
    side,
    side,
    `<rect width="${side}" height="${side}" fill="#fff"/>
    <path transform="scale(${MODULE_SIZE})" d="${squares.join('')}"/>`,
  )
}
