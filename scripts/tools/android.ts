// Builds the release app and starts it on the phone that is plugged in. The options are Expo's.
import {startExpo} from './expo.ts'
import {sandboxKeys} from './sandboxKeys.ts'

const expo = startExpo(['run:android', '--variant', 'release', ...process.argv.slice(2)], {
  env: sandboxKeys('production'),
})
expo.on('close', code => process.exit(code ?? 0))
