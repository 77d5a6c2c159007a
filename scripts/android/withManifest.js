const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins')

const viewIntent = scheme => ({
  action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
  data: [{$: {'android:scheme': scheme}}],
})

/** What Expo's configuration has no key for. */
module.exports = (config, {openedSchemes, allowsPlainHttp, overridesBackupRules}) =>
  withAndroidManifest(config, mod => {
    const {manifest} = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults)
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)

    // Since Android 11, "can this be opened?" is false for every scheme that is not listed.
    manifest.queries = [{intent: openedSchemes.map(viewIntent)}]
    application.$['android:usesCleartextTraffic'] = String(allowsPlainHttp)
    if (overridesBackupRules) {
      application.$['tools:replace'] = 'android:dataExtractionRules,android:fullBackupContent'
    }
    return mod
  })
