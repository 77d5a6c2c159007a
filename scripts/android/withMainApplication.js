const fs = require('node:fs')
const path = require('node:path')
const {CodeGenerator, withMainApplication} = require('expo/config-plugins')

const SOURCE = 'PrepareApp.kt'

/**
 * Copies `PrepareApp.kt` into the Android project and adds its call, which runs before any library
 * starts.
 */
module.exports = config =>
  withMainApplication(config, mod => {
    const {modResults} = mod
    fs.copyFileSync(path.join(__dirname, SOURCE), path.join(path.dirname(modResults.path), SOURCE))
    modResults.contents = CodeGenerator.mergeContents({
      src: modResults.contents,
      newSrc: '    prepareApp()',
      tag: 'prepare-app',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '//',
    }).contents
    return mod
  })
