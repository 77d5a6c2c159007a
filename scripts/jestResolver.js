const resolveReactNative = require('@react-native/jest-preset/jest/resolver')
const resolveReanimated = require('react-native-reanimated/jest/resolver')

/**
 * Jest accepts only one resolver, so this one combines two. Reanimated's replaces native code by
 * its JavaScript version.
 */
module.exports = (request, options) =>
  resolveReanimated(request, {
    ...options,
    defaultResolver: (path, changed) =>
      resolveReactNative(path, {...changed, defaultResolver: options.defaultResolver}),
  })
