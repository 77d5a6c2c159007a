/*
 * Starts a sandbox from the options of the command line and prints what its user needs to see:
 * mails, refusals, bills and demo accounts. `startSandbox` wraps `start`, which parses the
 * options, creates the sandbox, listens and then lists the waiting bills. Errors thrown on the
 * way, from a bad switch to a taken port, end up in `explain`.
 */
import {parseArgs} from 'node:util'
import {demoAccounts, type DemoAccount} from './account/demoAccounts.ts'
import {createSandbox} from './createSandbox.ts'
import {paintHome} from './http/paintHome.ts'
import {listen} from './listen.ts'
import {billPath} from './payment/bills.ts'
import type {BillNotice} from './services/createServices.ts'
import {createRemoteConfig} from './services/remoteConfig.ts'

/**
 * Starts a sandbox with the options of the command line and returns its URL. If that fails, it
 * prints the reason and ends the process.
 */
export async function startSandbox({defaultPort}: {defaultPort: number}): Promise<string> {
  try {
    // The `await` matters: without it, a rejection would pass by this `catch` and reach the
    // caller.
    return await start(defaultPort)
  } catch (error) {
    console.error(explain(error))
    process.exit(1)
  }
}

async function start(defaultPort: number) {
  const {values} = parseArgs({
    options: {
      port: {type: 'string', default: String(defaultPort)},
      host: {type: 'string'},
      'web-root': {type: 'string', default: 'dist-sandbox'},
      switch: {type: 'string', multiple: true, default: []},
      'keep-connections': {type: 'boolean'},
    },
  })

  // When a switch is repeated, the last one counts: `A=1` and then `A=2` gives "2".
  const sandbox = createSandbox({
    remoteConfig: Object.fromEntries(values.switch.map(parseSwitch)),
    playsOtherSide: true,
    onMail: mail => console.log(`\nE-mail to ${mail.to}: ${mail.subject}\n  ${mail.text}`),
    onBill: printBill,
    onRefusal: line => console.log(line),
  })
  const {url} = await listen(sandbox, {
    port: Number(values.port),
    host: values.host,
    webRoot: values['web-root'],
    keepsConnections: values['keep-connections'],
  })
  // A bill's address needs the URL, which is known only once the server listens.
  for (const bill of sandbox.state.bills.filter(({status}) => status === 'waiting')) {
    printBill({code: bill.code, address: url + billPath(bill)})
  }
  // Not awaited, so the URL is returned without waiting for the painting.
  void paintHome()
  return url
}

const printBill = ({code, address}: BillNotice) =>
  console.log(`\n${code} waits for its payment:\n  ${address}`)

export function printDemoAccounts() {
  console.log('\nSign in as:')
  for (const [role, account] of Object.entries<DemoAccount>(demoAccounts)) {
    const pin = account.pin ? `PIN ${account.pin}` : 'no PIN'
    console.log(`  ${role.padEnd(9)} ${account.email.padEnd(18)} ${account.password}  ${pin}`)
  }
  console.log('\nE-mails to members, and payments that wait, appear here. Stop with Ctrl+C.')
}

/**
 * Splits at the first equals sign, so "A=b=c" gives the value "b=c". Below 1 means that the sign
 * is missing (-1) or that no name precedes it (0).
 */
function parseSwitch(setting: string): [name: string, value: string] {
  const equals = setting.indexOf('=')
  if (equals < 1) throw new Error(`Write --switch NAME=value, not "${setting}".`)
  const name = setting.slice(0, equals)
  const known = Object.keys(createRemoteConfig().read(''))
  // A build whose EXPO_PUBLIC_ENV is neither "production" nor "beta" reads NAME_STG instead of
  // NAME.
  if (!known.includes(name.replace(/_STG$/, ''))) {
    throw new Error(`There is no switch "${name}". These exist: ${known.join(', ')}.`)
  }
  // The name keeps its `_STG`, which was dropped only for the check.
  return [name, setting.slice(equals + 1)]
}

/**
 * Errors are cut down to their message, without a stack; any other thrown value is printed as it
 * is.
 */
function explain(error: unknown) {
  if (!(error instanceof Error)) return error
  const isPortTaken = 'code' in error && error.code === 'EADDRINUSE'
  return isPortTaken ? 'That port is taken: choose another with --port.' : error.message
}
