import {existsSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {parseEnv} from 'node:util'
import {PROJECT_ROOT} from './expo.ts'

const PAYMENT_KEYS = ['EXPO_PUBLIC_TOPUP_KEY', 'EXPO_PUBLIC_HAND_OFF_KEY']

/** The payment keys that the sandbox takes. */
export function sandboxKeys() {
  const example = settingsIn('.env.example')
  return Object.fromEntries(PAYMENT_KEYS.map(name => [name, example[name]]))
}

/**
 * Those of them that a release build takes for want of its own. One for a real server, which answers over
 * https, needs that server's: `app.config.ts` sees to it.
 */
export function borrowedKeys() {
  const given = releaseSettings()
  if (given.EXPO_PUBLIC_API_HOST?.startsWith('https://')) return {}
  return Object.fromEntries(Object.entries(sandboxKeys()).filter(([name]) => !given[name]))
}

/** Whether a release build can pay at the sandbox only. */
export function carriesSandboxKeys() {
  const carried = {...releaseSettings(), ...borrowedKeys()}
  return Object.entries(sandboxKeys()).some(([name, key]) => carried[name] === key)
}

/** As Expo will read them: each source wins over those before it. */
function releaseSettings(): Record<string, string | undefined> {
  const files = ['.env', '.env.production', '.env.local', '.env.production.local']
  return Object.assign({}, ...files.map(settingsIn), process.env)
}

function settingsIn(name: string) {
  const file = join(PROJECT_ROOT, name)
  return existsSync(file) ? parseEnv(readFileSync(file, 'utf8')) : {}
}
