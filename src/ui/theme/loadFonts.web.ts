/* eslint-disable @typescript-eslint/no-require-imports -- the bundler finds assets by `require` */
const FILES: Record<string, string> = {
  'Rajdhani-Light': require('../../../assets/fonts/web/Rajdhani-Light.woff2'),
  'Rajdhani-Regular': require('../../../assets/fonts/web/Rajdhani-Regular.woff2'),
  'Rajdhani-Medium': require('../../../assets/fonts/web/Rajdhani-Medium.woff2'),
  'Rajdhani-SemiBold': require('../../../assets/fonts/web/Rajdhani-SemiBold.woff2'),
  'Rajdhani-Bold': require('../../../assets/fonts/web/Rajdhani-Bold.woff2'),
}

/** Hardly any text is set in it, so it is fetched only when one is. */
const RARE_FACE = 'Rajdhani-Light'

/** The font keeps room below the line for another script, which lifts labels above the middle. */
const CENTRED = {ascentOverride: '98%', descentOverride: '29.6%'}

/** Registers the faces and starts to fetch them. Nothing waits for them. */
export function loadFonts() {
  for (const [name, address] of Object.entries(FILES)) {
    const face = new FontFace(name, `url("${address}")`, {display: 'swap', ...CENTRED})
    document.fonts.add(face)
    // A face that does not come leaves its texts in the browser's own font.
    if (name !== RARE_FACE) face.load().catch(() => undefined)
  }
}
