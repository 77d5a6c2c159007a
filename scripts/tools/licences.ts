import {readdirSync, readFileSync, writeFileSync} from 'node:fs'
import {join} from 'node:path'
import {PROJECT_ROOT} from './expo.ts'

interface LockFile {
  packages: Record<
    string,
    {version: string; license?: string; dev?: true; optional?: true; devOptional?: true}
  >
}

const LICENCE_FILE = /licen[cs]e|notice/i
const INTRODUCTION = `The licences of the pictures and fonts in Nuvexa, and of the libraries that it is built with.
Libraries with the same text stand together.`

const read = (...path: string[]) => readFileSync(join(PROJECT_ROOT, ...path), 'utf8').trim()

/**
 * Writes LICENSES.txt, because most licences must accompany every copy of the app. The lock file
 * doesn't tell which libraries end up in the app and which only help to build it, so both are
 * listed.
 */
export function writeLicences(folder: string) {
  const {packages}: LockFile = JSON.parse(read('package-lock.json'))
  // Leaves out optional packages. Each is a tool for one operating system, so most of them are not
  // installed and have no licence file to read.
  const libraries = Object.entries(packages).filter(
    ([path, {dev, optional, devOptional}]) => path && !dev && !optional && !devOptional,
  )

  const byText = Map.groupBy(libraries, ([path, {license}]) => {
    const files = readdirSync(join(PROJECT_ROOT, path)).filter(file => LICENCE_FILE.test(file))
    return files.map(file => read(path, file)).join('\n\n') || `Licence: ${license}`
  })
  const sections = [...byText].map(([text, group]) => {
    const names = group.map(
      ([path, {version}]) => `${path.split('node_modules/').pop()} ${version}`,
    )
    return `${[...new Set(names)].join('\n')}\n\n${text}`
  })

  const assets = [read('assets/LICENSES.txt'), read('assets/fonts/LICENSE.txt')]
  const text = [INTRODUCTION, ...assets, ...sections].join(`\n\n${'='.repeat(80)}\n\n`)
  writeFileSync(join(folder, 'LICENSES.txt'), `${text}\n`)
}
