import {centred} from '../drawings/icon.ts'
import {logoMark, logoOutline} from '../drawings/logo.ts'
import {colors, paints} from '../drawings/paints.ts'
import {at, box, sized, text} from '../drawings/svg.ts'

const ground = box(0, 0, 140, 140, 0, paints.visor)

const namedLogo = centred(260, 260, at(0, -22, logoMark), text(0, 52, 'NUVEXA', 32, colors.white))

const drawings = {
  icon: sized(1024, centred(140, 140, ground, logoMark)),
  // Android may crop this picture and the next one to their middle three fifths.
  adaptiveIcon: sized(1024, centred(190, 190, logoMark)),
  splash: sized(1024, namedLogo),
  notification: sized(96, centred(108, 108, logoOutline(colors.white))),
  favicon: sized(64, centred(100, 100, logoMark)),
}

/**
 * The pictures that only the build needs, such as the app's icon. The app's code can't show them,
 * since they are not in its list of images (`src/ui/theme/images.ts`).
 */
export const appPictures = Object.entries(drawings).map(([name, drawing]) => ({
  path: `app/${name}.png`,
  drawing,
}))

/** The browser's page shows it while the app's code loads. */
export const pageLogo = sized(520, namedLogo)
