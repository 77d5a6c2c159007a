import {demoAccounts, type DemoRole} from '../../sandbox/account/demoAccounts.ts'
import {memberWithId} from '../../sandbox/account/state.ts'
import {storageOf} from '../../sandbox/testing/visitors.ts'
import type {ServedSandbox} from './serveSandbox.ts'

/**
 * Options for `app.open` that let the member receive the sandbox's push messages. The app registers
 * its device after a sign-in, but `app.open` starts with the member signed in already. So this
 * function registers the device.
 */
export function withPushes(sandbox: ServedSandbox, role: DemoRole) {
  memberWithId(sandbox.state, demoAccounts[role].id).pushToken = storageOf(role)['@PUSH_TOKEN']
  return {as: role}
}
