// Adds a local plugin to Expo's Babel preset, in a configuration that is computed once and then
// cached.
module.exports = api => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    plugins: [require.resolve('./scripts/babel/taskHooks.js')],
  }
}
