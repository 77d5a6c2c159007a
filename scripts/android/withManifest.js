const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins')

const viewIntent = scheme => ({
  action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
  data: [{$: {'android:scheme': scheme}}],
})

const optionalFeature = name => ({$: {'android:name': name, 'android:required': 'false'}})

/** Sets what Expo's configuration has no key for. */
module.exports = (config, {openedSchemes, allowsPlainHttp, overridesBackupRules}) =>
  withAndroidManifest(config, mod => {
    const {manifest} = AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults)
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)

    // Since Android 11, an app is told that it can't open a link whose scheme is not listed here.
    manifest.queries = [{intent: openedSchemes.map(viewIntent)}]
    // Otherwise the camera permission would hide the app from every device without a camera.
    manifest['uses-feature'] = [
      optionalFeature('android.hardware.camera'),
      optionalFeature('android.hardware.camera.autofocus'),
    ]
    application.$['android:usesCleartextTraffic'] = String(allowsPlainHttp)
    // Every screen is drawn from left to right, also on a phone that is set to Arabic.
    application.$['android:supportsRtl'] = 'false'
    // Without this, the build stops if a library's manifest has another value for one of these.
    application.$['tools:replace'] = [
      'android:supportsRtl',
      ...(overridesBackupRules ? ['android:dataExtractionRules', 'android:fullBackupContent'] : []),
    ].join()
    return mod
  })
