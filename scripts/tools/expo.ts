import {spawn, type ChildProcess, type StdioOptions} from 'node:child_process'
import {join} from 'node:path'

export const PROJECT_ROOT = join(import.meta.dirname, '..', '..')

const EXPO_CLI = join(PROJECT_ROOT, 'node_modules', 'expo', 'bin', 'cli')

interface ExpoOptions {
  env?: Record<string, string | undefined>
  stdio?: StdioOptions
}

/**
 * Starts Expo's command line on the Node that runs this script. It needs neither a shell nor the
 * network.
 */
export function startExpo(
  args: string[],
  {env, stdio = 'inherit'}: ExpoOptions = {},
): ChildProcess {
  return spawn(process.execPath, [EXPO_CLI, ...args], {
    cwd: PROJECT_ROOT,
    env: {...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env},
    stdio,
  })
}

/** Runs an Expo command without printing its output. If it fails, the error contains the output. */
export function runExpo(args: string[], env?: ExpoOptions['env']): Promise<void> {
  const expo = startExpo(args, {env, stdio: ['ignore', 'pipe', 'pipe']})
  let output = ''
  expo.stdout?.on('data', chunk => (output += chunk))
  expo.stderr?.on('data', chunk => (output += chunk))

  return new Promise((resolve, reject) => {
    expo.on('error', reject)
    expo.on('close', code =>
      code === 0 ? resolve() : reject(new Error(`expo ${args[0]} failed:\n${output}`)),
    )
  })
}
