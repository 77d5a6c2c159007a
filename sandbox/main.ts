/*
 * Starts the sandbox with 4173 as the default port, then prints its address and the demo accounts.
 */
import {printDemoAccounts, startSandbox} from './commandLine.ts'

const url = await startSandbox({defaultPort: 4173})
console.log(`\nNuvexa is running at ${url}`)
printDemoAccounts()
