import {createHash} from 'node:crypto'
import {globSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {PROJECT_ROOT} from './expo.ts'
import {isSetting, releaseSettings} from './settings.ts'

const BUILD_INPUTS = [
  '{src,assets,public,scripts,bench/apps}/**/*.*',
  '{index,*.config}.{js,ts}',
  '{package,package-lock,tsconfig}.json',
]
const TEST_FILE = /\.test\.tsx?$/

/**
 * A hash that changes when a source file or a library does. With `withSettings`, it also changes
 * when a setting does, in an `.env` file or in the shell.
 */
export function fingerprintOfSources({withSettings = false}): string {
  const inputs = [...BUILD_INPUTS, withSettings ? '.env*' : '.env.example']
  const files = globSync(inputs, {cwd: PROJECT_ROOT, withFileTypes: true})
    .filter(entry => entry.isFile() && !TEST_FILE.test(entry.name))
    .map(entry => join(entry.parentPath, entry.name))
  const settings = Object.entries(withSettings ? releaseSettings() : {}).filter(([name]) =>
    isSetting(name),
  )

  const hash = createHash('sha1').update(JSON.stringify(settings.sort()))
  for (const file of files.sort()) hash.update(file).update(readFileSync(file))
  return hash.digest('hex')
}
