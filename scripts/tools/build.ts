// node scripts/tools/build.ts <app | android | gallery>
import {BUILDS, ensureBuilt} from './builds.ts'
import {carriesSandboxKeys} from './sandboxKeys.ts'

const [name, ...rest] = process.argv.slice(2)
const build = Object.entries(BUILDS).find(([known]) => known === name)?.[1]

try {
  if (!build) throw new Error(`Name one of these builds: ${Object.keys(BUILDS).join(', ')}.`)
  if (rest.length > 0) throw new Error('A build takes no options. Its settings are in .env.')
  await ensureBuilt(build)
  const keys = carriesSandboxKeys() ? ", with the sandbox's payment keys" : ''
  console.log(`${build.folder}/ is up to date${keys}.`)
} catch (error) {
  console.error(error instanceof Error ? error.message : error)
  process.exitCode = 1
}
