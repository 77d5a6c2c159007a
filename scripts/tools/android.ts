// Builds the release app and starts it on the phone that is plugged in. The options are Expo's.
import {startExpo} from './expo.ts'
import {borrowedKeys} from './sandboxKeys.ts'

const expo = startExpo(['run:android', '--variant', 'release', ...process.argv.slice(2)], {
  env: borrowedKeys(),
})
expo.on('close', code => process.exit(code ?? 0))
