const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins')

const viewIntent = scheme => ({
  action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
  data: [{$: {'android:scheme': scheme}}],
})

const optionalFeature = name => ({$: {'android:name': name, 'android:required': 'false'}})

/** What Expo's configuration has no key for. */
module.exports = (config, {openedSchemes, allowsPlainHttp, overridesBackupRules}) =>
  withAndroidManifest(config, mod => {
    const {manifest} = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults)
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)

    // Since Android 11, "can this be opened?" is false for every scheme that is not listed.
    manifest.queries = [{intent: openedSchemes.map(viewIntent)}]
    // Else the right to use the camera hides the app from every device without one.
    manifest['uses-feature'] = [
      optionalFeature('android.hardware.camera'),
      optionalFeature('android.hardware.camera.autofocus'),
    ]
    application.$['android:usesCleartextTraffic'] = String(allowsPlainHttp)
    // Every screen is drawn from left to right, also on a phone that is set to Arabic.
    application.$['android:supportsRtl'] = 'false'
    // A library may say otherwise, which would stop the build.
    application.$['tools:replace'] = [
      'android:supportsRtl',
      ...(overridesBackupRules ? ['android:dataExtractionRules', 'android:fullBackupContent'] : []),
    ].join()
    return mod
  })
