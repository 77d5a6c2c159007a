const fs = require('node:fs')
const path = require('node:path')
const {CodeGenerator, withMainApplication} = require('expo/config-plugins')

const SOURCE = 'PrepareApp.kt'

/** Puts `PrepareApp.kt` into the project, and has it called ahead of every library. */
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
