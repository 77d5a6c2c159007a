import {existsSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {parseEnv} from '@expo/env'
import {PROJECT_ROOT} from './expo.ts'

const PAYMENT_KEYS = ['EXPO_PUBLIC_TOPUP_KEY', 'EXPO_PUBLIC_HAND_OFF_KEY']

/**
 * Whether this environment variable is one of the app's settings, which `.env.example` explains.
 */
export const isSetting = (name: string) =>
  /^(EXPO_PUBLIC_|UPDATE_|ANDROID_VERSION_CODE$)/.test(name)

/**
 * The environment variables for a command whose app talks to the sandbox, whatever `.env` and the
 * shell say. Otherwise tests would register members and place orders on the real server.
 */
export function variablesForSandbox(): Record<string, string> {
  const inShell = Object.keys(process.env).filter(isSetting)
  return {
    ...Object.fromEntries(inShell.map(name => [name, ''])),
    ...sandboxKeys(),
    EXPO_NO_DOTENV: '1',
  }
}

/**
 * The environment variables for a release build. It uses the settings in `.env` and in the shell.
 */
export function variablesForRelease() {
  refuseCutKeys(releaseFiles())
  // If the shell sets EXPO_NO_DOTENV to 1, Expo would ignore `.env`, and the release would lack its
  // host and keys.
  return {...fallbackKeys(), EXPO_NO_DOTENV: '0'}
}

/** The payment keys that the sandbox accepts. */
function sandboxKeys() {
  const example = parseEnv(textOf('.env.example'))
  return Object.fromEntries(PAYMENT_KEYS.map(name => [name, example[name] ?? '']))
}

/**
 * The sandbox's value for each payment key that a release build has not set. A build for a real
 * server (an https:// host) gets none: `app.config.ts` stops it until it has the server's own keys.
 */
function fallbackKeys() {
  const given = releaseSettings()
  if (given.EXPO_PUBLIC_API_HOST?.startsWith('https://')) return {}
  return Object.fromEntries(Object.entries(sandboxKeys()).filter(([name]) => !given[name]))
}

/**
 * Whether a release build would contain a payment key of the sandbox. A real server refuses
 * payments that are signed with such a key.
 */
export function carriesSandboxKeys() {
  const carried = {...releaseSettings(), ...fallbackKeys()}
  return Object.entries(sandboxKeys()).some(([name, key]) => carried[name] === key)
}

/**
 * Stops the build if a payment key stands in the `.env` files otherwise than Expo reads it: both
 * `ab$cd` and `ab#cd` become "ab". A server refuses payments that are signed with such a key.
 */
export function refuseCutKeys(files: string) {
  const read = parseEnv(files)
  const written = files.replaceAll('\\$', '$')
  for (const name of PAYMENT_KEYS) {
    const key = read[name]
    // A key in the shell overrides the files.
    if (key === undefined || process.env[name]) continue
    const wholeKey = new RegExp(
      `\\b${name}\\s*=\\s*(["'\`]?)${RegExp.escape(key)}\\1(\\s*|\\s+#.*|#\\s.*)$`,
      'm',
    )
    if (wholeKey.test(written)) continue
    throw new Error(
      `Expo would change ${name}: in .env, write \\$ for $, and put a value with # in quotes. Or set it in the shell.`,
    )
  }
}

/** The settings as Expo will read them. Those of the shell override those of the files. */
export function releaseSettings(): Record<string, string | undefined> {
  return {...parseEnv(releaseFiles(), process.env), ...process.env}
}

/** The `.env` files of a release, one after the other. Later lines override earlier ones. */
function releaseFiles() {
  const files = ['.env', '.env.production', '.env.local', '.env.production.local']
  return files.map(textOf).join('\n')
}

function textOf(name: string) {
  const file = join(PROJECT_ROOT, name)
  return existsSync(file) ? readFileSync(file, 'utf8') : ''
}
