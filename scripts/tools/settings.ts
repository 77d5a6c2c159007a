import {existsSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {parseEnv} from 'node:util'
import {PROJECT_ROOT} from './expo.ts'

const PAYMENT_KEYS = ['EXPO_PUBLIC_TOPUP_KEY', 'EXPO_PUBLIC_HAND_OFF_KEY']

/** Whether `.env.example` explains this environment variable. */
export const isSetting = (name: string) =>
  /^(EXPO_PUBLIC_|UPDATE_|ANDROID_VERSION_CODE$)/.test(name)

/**
 * The environment variables for a command whose app talks to the sandbox, whatever `.env` and the shell say.
 * Otherwise tests would register members and place orders on the real server.
 */
export function variablesForSandbox(): Record<string, string> {
  const inShell = Object.keys(process.env).filter(isSetting)
  return {
    ...Object.fromEntries(inShell.map(name => [name, ''])),
    ...sandboxKeys(),
    EXPO_NO_DOTENV: '1',
  }
}

/** The environment variables for a command whose app goes by `.env` and the shell. */
export function variablesForRelease() {
  // Set to 1 in the shell, EXPO_NO_DOTENV would make a release without its host and keys.
  return {...borrowedKeys(), EXPO_NO_DOTENV: '0'}
}

/** The payment keys that the sandbox takes. */
function sandboxKeys() {
  const example = settingsIn('.env.example')
  return Object.fromEntries(PAYMENT_KEYS.map(name => [name, example[name] ?? '']))
}

/**
 * Those of them that a release build takes for want of its own. One for a real server, which answers over
 * https, needs that server's: `app.config.ts` sees to it.
 */
function borrowedKeys() {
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
