import {existsSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {parseEnv} from 'node:util'
import {PROJECT_ROOT} from './expo.ts'

const PAYMENT_KEYS = ['EXPO_PUBLIC_TOPUP_KEY', 'EXPO_PUBLIC_HAND_OFF_KEY']
const ON_THIS_MACHINE = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?\/?$/

type Mode = 'production' | 'development'

/**
 * The payment keys of `.env.example`, for a build that talks to the sandbox and has none of its
 * own. A build for any other server gets nothing.
 */
export function sandboxKeys(mode: Mode, sandboxUrl?: string) {
  const given = givenSettings(mode)
  const apiHost = given.EXPO_PUBLIC_API_HOST
  if (!sandboxUrl && apiHost && !ON_THIS_MACHINE.test(apiHost)) return {}

  const example = settingsIn('.env.example')
  const missing = PAYMENT_KEYS.filter(name => !given[name])
  return Object.fromEntries(missing.map(name => [name, example[name]]))
}

/** As Expo will read them: each source wins over those before it. */
function givenSettings(mode: Mode): Record<string, string | undefined> {
  const files = ['.env', `.env.${mode}`, '.env.local', `.env.${mode}.local`]
  return Object.assign({}, ...files.map(settingsIn), process.env)
}

function settingsIn(name: string) {
  const file = join(PROJECT_ROOT, name)
  return existsSync(file) ? parseEnv(readFileSync(file, 'utf8')) : {}
}
