const {unusedLibrariesOf} = require('./scripts/android/vendors')

// Gradle links the libraries without Expo's command line, which otherwise reads the `.env` files.
require('@expo/env').load(__dirname, {silent: true})

/** A vendor without credentials stays out of the Android build. */
module.exports = {
  dependencies: Object.fromEntries(
    unusedLibrariesOf(process.env).map(name => [name, {platforms: {android: null}}]),
  ),
}
