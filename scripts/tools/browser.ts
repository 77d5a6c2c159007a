import {execFileSync} from 'node:child_process'
import {existsSync} from 'node:fs'
import {delimiter, join} from 'node:path'

const COMMANDS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

const MAC_PATHS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
]

const WINDOWS_FOLDERS = ['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA']
const WINDOWS_PATHS = [
  'Google/Chrome/Application/chrome.exe',
  'Chromium/Application/chrome.exe',
  'Microsoft/Edge/Application/msedge.exe',
]

/**
 * The browser for the browser tests and the bench. If none is found, the error says what to
 * install.
 */
export async function findBrowser(): Promise<string> {
  const chosen = process.env.CHROME_PATH
  if (chosen) {
    if (!existsSync(chosen)) throw new Error(`CHROME_PATH names ${chosen}, which does not exist.`)
    return chosen
  }

  const hasBundled = process.platform === 'linux' && process.arch === 'x64'
  if (hasBundled) {
    // An installed browser comes second: it spends much processor time on a window for each page.
    const {default: bundledChromium} = await import('@sparticuz/chromium')
    const bundled = await bundledChromium.executablePath()
    if (starts(bundled)) return bundled
  }

  const installed = usualPlaces().find(path => existsSync(path) && starts(path))
  if (installed) return installed
  throw new Error(
    hasBundled
      ? 'The browser lacks libraries: sudo apt-get install libnss3 libnspr4 libexpat1'
      : 'No browser found: install Google Chrome or Chromium, or set CHROME_PATH.',
  )
}

function usualPlaces(): string[] {
  if (process.platform === 'darwin') return MAC_PATHS
  if (process.platform === 'win32') {
    const folders = WINDOWS_FOLDERS.flatMap(name => process.env[name] ?? [])
    return WINDOWS_PATHS.flatMap(path => folders.map(folder => join(folder, path)))
  }
  const folders = process.env.PATH?.split(delimiter) ?? []
  return COMMANDS.flatMap(command => folders.map(folder => join(folder, command)))
}

/** On Linux a browser may lack its libraries, or be a stub that only says how to install it. */
function starts(browser: string): boolean {
  if (process.platform !== 'linux') return true
  try {
    execFileSync(browser, ['--version'], {stdio: 'ignore'})
    return true
  } catch {
    return false
  }
}

if (import.meta.main) {
  try {
    console.log(`Browser: ${await findBrowser()}`)
  } catch (error) {
    console.error(error instanceof Error ? error.message : error)
    process.exitCode = 1
  }
}
