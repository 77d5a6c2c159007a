// Serves the app with hot reload, and starts a sandbox for it. Accepts the sandbox's command-line
// options.
// DEV_PORT sets the app's port, which is otherwise 8081.
import {printDemoAccounts, startSandbox} from '../../sandbox/commandLine.ts'
import {startExpo} from './expo.ts'
import {variablesForSandbox} from './settings.ts'

const sandboxUrl = await startSandbox({defaultPort: 0})
printDemoAccounts()

// Serves this machine only. Otherwise everybody on the network could read the app's code.
const options = ['--web', '--localhost', '--port', process.env.DEV_PORT ?? '8081']
const expo = startExpo(['start', ...options], {
  env: {
    ...variablesForSandbox(),
    EXPO_PUBLIC_API_HOST: sandboxUrl,
    BROWSER: process.env.BROWSER ?? 'none',
  },
})
expo.on('close', code => process.exit(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => expo.kill(signal))
