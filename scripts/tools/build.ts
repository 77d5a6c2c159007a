// node scripts/tools/build.ts <web | android | app | gallery>
import {BUILDS, ensureBuilt, type Build} from './builds.ts'
import {carriesSandboxKeys} from './settings.ts'

const [name, ...rest] = process.argv.slice(2)
/**
 * Compares the table's own keys, so an inherited name such as `toString` finds no build. A missing
 * name also gives undefined, and the error below then lists the choices.
 */
const build: Build | undefined = Object.entries(BUILDS).find(([known]) => known === name)?.[1]

try {
  if (!build) throw new Error(`Name one of these builds: ${Object.keys(BUILDS).join(', ')}.`)
  if (rest.length > 0) throw new Error('A build takes no options. Its settings are in .env.')
  await ensureBuilt(build)
  // Builds without `usesSettings` get no such note.
  const keys = build.usesSettings && carriesSandboxKeys() ? ", with the sandbox's payment keys" : ''
  console.log(`${build.folder}/ is up to date${keys}.`)
} catch (error) {
  console.error(error instanceof Error ? error.message : error)
  process.exitCode = 1
}
