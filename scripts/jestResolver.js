const resolveReactNative = require('@react-native/jest-preset/jest/resolver')
const resolveReanimated = require('react-native-reanimated/jest/resolver')

/** Jest takes one resolver. Reanimated's swaps its native parts for their JavaScript forms. */
module.exports = (request, options) =>
  resolveReanimated(request, {
    ...options,
    defaultResolver: (path, changed) =>
      resolveReactNative(path, {...changed, defaultResolver: options.defaultResolver}),
  })
