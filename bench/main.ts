// npm run bench -- [scenario …] [--rounds 5]
import {chromium, selectors, type Browser} from '@playwright/test'
import {parseArgs} from 'node:util'
import {registerSelectors} from '../e2e/support/selectors.ts'
import {findBrowser} from '../scripts/tools/browser.ts'
import {BUILDS, ensureBuilt, type Build} from '../scripts/tools/builds.ts'
import {report, type Rounds} from './frame/report.ts'
import type {Scenario} from './frame/scenario.ts'
import {measureOnce, SLOWDOWN} from './frame/visit.ts'
import {cards} from './scenarios/cards.ts'
import {chatScroll, chatSend} from './scenarios/chat.ts'
import {composerTyping} from './scenarios/composer.ts'
import {feedScroll} from './scenarios/feed.ts'
import {product} from './scenarios/product.ts'
import {areas, screens} from './scenarios/screens.ts'
import {scroll} from './scenarios/scroll.ts'
import {start} from './scenarios/start.ts'
import {tabReturn} from './scenarios/tabReturn.ts'

/**
 * The keys are the names accepted on the command line. Without any names, all scenarios run in
 * this order.
 */
const SCENARIOS: Record<string, Scenario> = {
  start,
  scroll,
  cards,
  tabReturn,
  product,
  chatScroll,
  chatSend,
  composerTyping,
  feedScroll,
  screens,
  areas,
}

const FLOOR_APP: Build = {platform: 'web', folder: 'dist-floor', entry: 'bench/apps/floor.tsx'}

function readOptions() {
  const known = Object.keys(SCENARIOS)
  try {
    const {values, positionals} = parseArgs({
      allowPositionals: true,
      options: {rounds: {type: 'string', default: '5'}},
    })
    // An unknown name adds nothing to `scenarios`, so the list comes out shorter than `names`.
    // That difference, or a number of rounds such as 0, 2.5 or "abc", leads to the usage message
    // below.
    const names = positionals.length > 0 ? positionals : known
    const scenarios = names.flatMap(name => SCENARIOS[name] ?? [])
    const rounds = Number(values.rounds)
    const areKnown = scenarios.length === names.length
    if (areKnown && Number.isInteger(rounds) && rounds > 0) return {scenarios, rounds}
  } catch {
    // `parseArgs` throws when it meets an unknown option.
  }
  console.error(`Usage: npm run bench -- [${known.join(' | ')}] [--rounds 5]`)
  process.exit(1)
}

async function run(browser: Browser, scenario: Scenario, rounds: number) {
  const {floor, app, build = BUILDS.app} = scenario
  // A scenario may lack `floor` or `app`. Then that build isn't ensured, its folder stays
  // undefined, the loop skips it, and its column in the report shows dashes.
  const floorFolder = floor && (await ensureBuilt(FLOOR_APP))
  const appFolder = app && (await ensureBuilt(build))
  const floorRounds: Rounds = []
  const appRounds: Rounds = []

  // The app and the small app that it is compared with take turns. So other work on this computer
  // slows both alike.
  for (let round = 0; round < rounds; round++) {
    // The measurements are awaited one after the other, since two at once would compete for the
    // processor and distort each other's times.
    if (floorFolder) floorRounds.push(await measureOnce(browser, floorFolder, floor))
    if (appFolder) appRounds.push(await measureOnce(browser, appFolder, app))
  }
  console.log(`\n${report(scenario, floorRounds, appRounds)}`)
}

// The bench and its browser run in the time zone of the phone that the browser imitates (`PHONE`).
process.env.TZ = 'Asia/Jakarta'

/**
 * The options come first, so that a mistyped command ends before a browser is launched. The
 * selectors have to be registered before a page that uses them is created.
 */
const {scenarios, rounds} = readOptions()
await registerSelectors(selectors)
const browser = await chromium.launch({executablePath: await findBrowser()})
try {
  console.log(`Chromium ${browser.version()}, processor slowed ${SLOWDOWN}×, median of ${rounds}`)
  // The scenarios share this browser but run in sequence, and each prints its table as soon as it
  // is done. If one throws, the later ones don't run, but the tables printed so far remain and the
  // browser is still closed.
  for (const scenario of scenarios) await run(browser, scenario, rounds)
} finally {
  await browser.close()
}
