import {createHash} from 'node:crypto'
import {globSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {PROJECT_ROOT} from './expo.ts'

const BUILD_INPUTS = [
  '{src,assets,public,scripts,bench/apps}/**/*.*',
  '{index,*.config}.{js,ts}',
  '{package,package-lock,tsconfig}.json',
  '.env*',
]
const TEST_FILE = /\.test\.tsx?$/

/** One text that changes whenever a source, a library or a build setting does. */
export function fingerprintOfSources(): string {
  const files = globSync(BUILD_INPUTS, {cwd: PROJECT_ROOT, withFileTypes: true})
    .filter(entry => entry.isFile() && !TEST_FILE.test(entry.name))
    .map(entry => join(entry.parentPath, entry.name))
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'))

  const hash = createHash('sha1').update(JSON.stringify(settings.sort()))
  for (const file of files.sort()) hash.update(file).update(readFileSync(file))
  return hash.digest('hex')
}
