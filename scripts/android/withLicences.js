/**
 * Hooks into Expo's generation of the Android project: creates the app's assets folder if it is
 * missing, then has the licence tool write into it.
 */
const fs = require('node:fs')
const path = require('node:path')
const {withDangerousMod} = require('expo/config-plugins')

/** Adds LICENSES.txt to the app's assets. */
module.exports = config =>
  withDangerousMod(config, [
    'android',
    async mod => {
      const {writeLicences} = await import('../tools/licences.ts')
      const assets = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/assets')
      fs.mkdirSync(assets, {recursive: true})
      writeLicences(assets)
      return mod
    },
  ])
