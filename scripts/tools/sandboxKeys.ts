import {existsSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {parseEnv} from 'node:util'
import {PROJECT_ROOT} from './expo.ts'

const PAYMENT_KEYS = ['EXPO_PUBLIC_TOPUP_KEY', 'EXPO_PUBLIC_HAND_OFF_KEY']

type Mode = 'production' | 'development'

/**
 * The payment keys of `.env.example`, for a build that talks to the sandbox and has none of its
 * own. One for a real server, which answers over https, needs that server's: `app.config.ts` sees to it.
 */
export function sandboxKeys(mode: Mode, sandboxUrl?: string) {
  const given = givenSettings(mode)
  if (!sandboxUrl && given.EXPO_PUBLIC_API_HOST?.startsWith('https://')) return {}

  const example = settingsIn('.env.example')
  const missing = PAYMENT_KEYS.filter(name => !given[name])
  return Object.fromEntries(missing.map(name => [name, example[name]]))
}

/** Whether a release build can pay at the sandbox only. */
export function carriesSandboxKeys() {
  const example = settingsIn('.env.example')
  const carried = {...givenSettings('production'), ...sandboxKeys('production')}
  return PAYMENT_KEYS.some(name => carried[name] === example[name])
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
