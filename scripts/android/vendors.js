/** The native code of these libraries starts by itself and needs credentials. */
const LIBRARIES = {
  firebase: ['app', 'analytics', 'crashlytics', 'firestore', 'messaging', 'remote-config'].map(
    name => `@react-native-firebase/${name}`,
  ),
  googleSignIn: ['@react-native-google-signin/google-signin'],
  appsFlyer: ['react-native-appsflyer'],
  facebook: ['react-native-fbsdk-next'],
}

/** Tells which vendors have credentials. `src/platform/settings.ts` must apply the same rules. */
const vendorsOf = env => ({
  firebase: Boolean(env.EXPO_PUBLIC_GOOGLE_SERVICES_FILE),
  googleSignIn: (env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? '').endsWith('.apps.googleusercontent.com'),
  appsFlyer: Boolean(env.EXPO_PUBLIC_APPSFLYER_KEY),
  facebook: Boolean(env.EXPO_PUBLIC_FACEBOOK_APP_ID && env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN),
})

const unusedLibrariesOf = env =>
  Object.entries(vendorsOf(env)).flatMap(([vendor, isUsed]) => (isUsed ? [] : LIBRARIES[vendor]))

module.exports = {vendorsOf, unusedLibrariesOf}
