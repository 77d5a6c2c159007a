// node scripts/tools/build.ts <app | android | gallery>
import {BUILDS, ensureBuilt} from './builds.ts'

const build = Object.entries(BUILDS).find(([name]) => name === process.argv[2])?.[1]

try {
  if (!build) throw new Error(`Name one of these builds: ${Object.keys(BUILDS).join(', ')}.`)
  await ensureBuilt(build)
  console.log(`${build.folder}/ is up to date.`)
} catch (error) {
  console.error(error instanceof Error ? error.message : error)
  process.exitCode = 1
}
