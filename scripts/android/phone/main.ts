// Starts the Android release with stand-ins for its native side, and opens every route.
import {globSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {Script} from 'node:vm'
import {FLIPPED_SWITCHES} from '../../../sandbox/services/remoteConfig.ts'
import {BUILDS, ensureBuilt} from '../../tools/builds.ts'
import {openRoutes} from './openRoutes.ts'
import {describeFault} from './startPhone.ts'
import {tapTwice} from './tapTwice.ts'

const folder = await ensureBuilt(BUILDS.phone)
const [file = ''] = globSync('_expo/static/js/android/*.js', {cwd: folder})
const release = new Script(readFileSync(join(folder, file), 'utf8'), {filename: 'release.js'})

const MOST_FAULTS = 30

let faultCount = 0
function report(place: string, fault: unknown) {
  faultCount++
  console.error(`${place}: ${describeFault(fault)}\n`)
  // When nothing works, each remaining route would wait for its whole time limit. So this gives up.
  if (faultCount === MOST_FAULTS) process.exit(1)
}
process.on('uncaughtException', error => report('Uncaught', error))
process.on('unhandledRejection', reason => report('A promise that nobody waits for', reason))

let routeCount = 0
for (const visitor of ['guest', 'buyer', 'seller'] as const) {
  const [usual] = await Promise.all([
    openRoutes(release, visitor, {}, (route, fault) => report(`${route}, ${visitor}`, fault)),
    openRoutes(release, visitor, FLIPPED_SWITCHES, (route, fault) =>
      report(`${route}, ${visitor}, all switches flipped`, fault),
    ),
  ]).catch(fault => {
    // An app that fails at its start has no routes to open.
    report(`The routes, ${visitor}`, fault)
    process.exit(1)
  })
  routeCount += usual
}
const reportTaps = (fault: unknown) => report('Two taps on a busy phone', fault)
await tapTwice(release, reportTaps).catch(reportTaps)

console.log(`Opened ${routeCount} routes of the Android release, with ${faultCount} faults.`)
process.exit(faultCount > 0 ? 1 : 0)
