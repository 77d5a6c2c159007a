// Installs the libraries if they are missing or differ from the lock file.
// Runs on Node 20 and before any library is installed. So it is plain JavaScript, and imports only
// Node's own modules.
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

// `npm ci` first empties node_modules, which may contain the very Node that runs this script. So it
// is only for the first installation.
if (!existsSync(INSTALLED_LIST)) npm('ci')
else if (!matchesLockFile()) npm('install --no-save')
