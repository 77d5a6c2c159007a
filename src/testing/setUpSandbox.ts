import {configure} from '@testing-library/react-native'

import {registerErrorHook, setCurrentToken} from '@/core/api/clients'
import {endAbsence} from '@/core/member/absence'
import {errorInterceptor} from '@/core/member/errorInterceptor'
import {activateSession, beginSession} from '@/core/member/session'
import {queryClient} from '@/core/query/queryClient'
import {remoteConfig} from '@/core/remoteConfig/remoteConfig'
import {remoteConfigService} from '@/platform/remoteConfig/remoteConfigService'

import {demoAccounts, signInRecord, type DemoRole} from '../../sandbox/account/demoAccounts.ts'
import {createSandbox} from '../../sandbox/createSandbox.ts'
import {connectSandbox} from './connectSandbox'

// A `waitFor` ends as soon as its condition holds. The long limit is for a busy machine.
configure({asyncUtilTimeout: 10_000})

/**
 * Call it at the top of a test file. Each test then begins as a guest with empty storage, talking
 * to a fresh sandbox whose switches are active.
 */
export function setUpSandbox() {
  const refusals = new Set<string>()
  const sandbox = createSandbox({onRefusal: line => refusals.add(line)})
  // When a test fails, Jest's environment prints these refusals at the end of the report.
  Object.assign(globalThis, {refusals})
  registerErrorHook(errorInterceptor)
  // The cache's clean-up timers would keep Jest running.
  queryClient.setDefaultOptions({
    queries: {...queryClient.getDefaultOptions().queries, gcTime: Infinity},
  })

  async function setSwitches(values: Parameters<typeof sandbox.setRemoteConfig>[0]) {
    sandbox.setRemoteConfig(values)
    await remoteConfigService.setMinimumFetchIntervalMs(0)
    await remoteConfig.fetchAndActivate()
  }

  beforeEach(async () => {
    connectSandbox(sandbox)
    sandbox.reset()
    queryClient.clear()
    endAbsence()
    setCurrentToken('')
    await setSwitches({})
    sandbox.requests.length = 0
    refusals.clear()
  })

  afterAll(() => sandbox.hangUp())

  return Object.assign(sandbox, {setSwitches})
}

/** Puts a demo member's session in place, without a request. */
export function signInAs(role: DemoRole) {
  const account = demoAccounts[role]
  beginSession(signInRecord(account))
  activateSession(account.token)
  return account
}
