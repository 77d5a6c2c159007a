// Builds the release app and starts it on the connected phone. Options go to `expo run:android`.
import {makeAndroidProject} from './androidProject.ts'
import {startExpo} from './expo.ts'
import {variablesForRelease} from './settings.ts'

await makeAndroidProject()
const expo = startExpo(['run:android', '--variant', 'release', ...process.argv.slice(2)], {
  env: variablesForRelease(),
})
expo.on('close', code => process.exit(code ?? 0))
