/* eslint-disable @typescript-eslint/no-require-imports -- the bundler finds assets by `require` */
const FILES: Record<string, string> = {
  'Rajdhani-Light': require('../../../assets/fonts/web/Rajdhani-Light.woff2'),
  'Rajdhani-Regular': require('../../../assets/fonts/web/Rajdhani-Regular.woff2'),
  'Rajdhani-Medium': require('../../../assets/fonts/web/Rajdhani-Medium.woff2'),
  'Rajdhani-SemiBold': require('../../../assets/fonts/web/Rajdhani-SemiBold.woff2'),
  'Rajdhani-Bold': require('../../../assets/fonts/web/Rajdhani-Bold.woff2'),
}

/** Hardly any text uses this font, so it is fetched only when one does. */
const RARE_FACE = 'Rajdhani-Light'

/** The font leaves room below the line, so its labels sit too high. These values centre them. */
const CENTRED = {ascentOverride: '98%', descentOverride: '29.6%'}

/** Until the fonts have come, texts are shown in a font of the browser. */
export function loadFonts() {
  for (const [name, address] of Object.entries(FILES)) {
    const face = new FontFace(name, `url("${address}")`, {display: 'swap', ...CENTRED})
    document.fonts.add(face)
    // If a font can't be fetched, its texts stay in the browser's own font.
    if (name !== RARE_FACE) face.load().catch(() => undefined)
  }
}
