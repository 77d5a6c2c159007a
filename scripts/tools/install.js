// Installs the libraries when they are missing or differ from the lock file.
// Plain JavaScript without imports from outside Node: it runs on Node 20, before anything exists.
import {spawnSync} from 'node:child_process'
import {existsSync, readFileSync} from 'node:fs'

const INSTALLED_LIST = 'node_modules/.package-lock.json'

const packagesIn = file => JSON.parse(readFileSync(file, 'utf8')).packages

function matchesLockFile() {
  const installed = packagesIn(INSTALLED_LIST)
  return Object.entries(packagesIn('package-lock.json'))
    .filter(([path, wanted]) => path !== '' && !wanted.optional && !wanted.devOptional)
    .every(([path, wanted]) => installed[path]?.version === wanted.version)
}

function npm(command) {
  console.log('Installing the libraries. This takes a minute or two, once.')
  // Through a shell, because npm is a batch file on Windows.
  const {status} = spawnSync(`npm ${command} --include=dev --no-audit --no-fund --loglevel=error`, {
    shell: true,
    stdio: 'inherit',
  })
  process.exitCode = status ?? 1
}

// `npm ci` empties node_modules first, and with it the Node that may be running this very script.
if (!existsSync(INSTALLED_LIST)) npm('ci')
else if (!matchesLockFile()) npm('install --no-save')
