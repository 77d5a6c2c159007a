// Builds the release app and starts it on the phone that is plugged in. The options are Expo's.
import {startExpo} from './expo.ts'
import {variablesForRelease} from './settings.ts'

const expo = startExpo(['run:android', '--variant', 'release', ...process.argv.slice(2)], {
  env: variablesForRelease(),
})
expo.on('close', code => process.exit(code ?? 0))
