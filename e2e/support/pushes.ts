import {demoAccounts, type DemoRole} from '../../sandbox/account/demoAccounts.ts'
import {memberWithId} from '../../sandbox/account/state.ts'
import type {ServedSandbox} from './serveSandbox.ts'

/**
 * Options for `app.open`, for a member who is to receive the sandbox's push messages. The app
 * registers its device only at a sign-in, and `app.open` begins after it.
 */
export function withPushes(sandbox: ServedSandbox, role: DemoRole) {
  const pushToken = `device-of-${role}`
  memberWithId(sandbox.state, demoAccounts[role].id).pushToken = pushToken
  return {as: role, storage: {'@PUSH_TOKEN': pushToken}}
}
