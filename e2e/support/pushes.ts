import {demoAccounts, type DemoRole} from '../../sandbox/account/demoAccounts.ts'
import {memberWithId} from '../../sandbox/account/state.ts'
import type {ServedSandbox} from './serveSandbox.ts'

/**
 * For `app.open`: a member whom the sandbox's own pushes reach. The app names its device only at a
 * sign-in, which a visitor with a stored session has skipped.
 */
export function reachable(sandbox: ServedSandbox, role: DemoRole) {
  const pushToken = `device-of-${role}`
  memberWithId(sandbox.state, demoAccounts[role].id).pushToken = pushToken
  return {as: role, storage: {'@PUSH_TOKEN': pushToken}}
}
