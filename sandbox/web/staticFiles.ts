import {createArea} from '../frame/area.ts'

export const STATIC_PATH = '/web/static'

/** The files that the pages load, and where they are in the app's `assets/`. */
const FILES = {
  'medium.woff2': 'fonts/web/Rajdhani-Medium.woff2',
  'bold.woff2': 'fonts/web/Rajdhani-Bold.woff2',
  'nuvexa.png': 'illustrations/NXAicon.png',
  'quellip.png': 'compressedIllustrations/QuellipBadge.png',
}

export const staticFileRoutes = createArea()

for (const [name, asset] of Object.entries(FILES)) {
  staticFileRoutes.get(`${STATIC_PATH}/${name}`, async c => {
    // Imported only on request: it uses `import.meta`, which Jest can't load.
    const {serveAsset} = await import('../http/assets.ts')
    return serveAsset(c, asset)
  })
}
