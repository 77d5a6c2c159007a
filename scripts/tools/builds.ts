import {existsSync, readFileSync, renameSync, rmSync, writeFileSync} from 'node:fs'
import {join} from 'node:path'
import {PROJECT_ROOT, runExpo} from './expo.ts'
import {fingerprintOfSources} from './fingerprint.ts'
import {writeLicences} from './licences.ts'
import {variablesForRelease, variablesForSandbox} from './settings.ts'

export interface Build {
  platform: 'web' | 'android'
  folder: string
  /** Uses the settings of `.env` and the shell. Every other build talks to the sandbox. */
  usesSettings?: boolean
  /** The file that the build starts from instead of index.ts: see metro.config.js. */
  entry?: string
  /** Makes plain JavaScript with all names, in place of the bytecode that phones run. */
  isReadable?: boolean
}

export const BUILDS = {
  web: {platform: 'web', folder: 'dist', usesSettings: true},
  android: {platform: 'android', folder: 'dist-android', usesSettings: true},
  app: {platform: 'web', folder: 'dist-sandbox'},
  gallery: {platform: 'web', folder: 'dist-gallery', entry: 'src/gallery/main.ts'},
  phone: {
    platform: 'android',
    folder: 'dist-phone',
    entry: 'src/testing/phoneEntry.ts',
    isReadable: true,
  },
} satisfies Record<string, Build>

const STAMP_FILE = '.fingerprint'

/**
 * Returns the folder of a release build. Builds it only if the sources have changed since the last
 * time.
 */
export async function ensureBuilt(build: Build): Promise<string> {
  const folder = join(PROJECT_ROOT, build.folder)
  const fingerprint = fingerprintOfSources({withSettings: build.usesSettings})
  if (stampOf(folder) === fingerprint) return folder

  console.log(`Building ${build.folder}/ …`)
  // Built in a temporary folder. So a running server keeps the old build, and a failed build leaves
  // no half-finished one.
  const draft = join(PROJECT_ROOT, '.cache', `${build.folder}-${process.pid}`)
  const replaced = `${draft}-old`
  try {
    const form = build.isReadable ? ['--no-bytecode', '--no-minify'] : []
    await runExpo(['export', '--platform', build.platform, '--output-dir', draft, ...form], {
      ...(build.usesSettings ? variablesForRelease() : variablesForSandbox()),
      NODE_ENV: 'production',
      NUVEXA_ENTRY: build.entry,
    })
    writeLicences(draft)
    writeFileSync(join(draft, STAMP_FILE), fingerprint)

    const anotherProcessWasFaster = stampOf(folder) === fingerprint
    if (!anotherProcessWasFaster) {
      // Moved away in a single step, because another process may replace the same folder at this
      // moment.
      if (existsSync(folder)) renameSync(folder, replaced)
      renameSync(draft, folder)
    }
  } catch (failure) {
    // If two processes finish the same build at the same moment, one of them fails to move its
    // folder. That does no harm, because the other's build is in place.
    if (stampOf(folder) !== fingerprint) throw failure
  } finally {
    for (const leftover of [draft, replaced]) rmSync(leftover, {recursive: true, force: true})
  }
  return folder
}

function stampOf(folder: string): string | undefined {
  const file = join(folder, STAMP_FILE)
  return existsSync(file) ? readFileSync(file, 'utf8') : undefined
}
