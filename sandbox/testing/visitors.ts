import {demoAccounts, signInRecord, type DemoRole} from '../account/demoAccounts.ts'

export type Visitor = 'firstRun' | 'guest' | DemoRole

/** What is in the app's storage when this visitor starts the app. */
export function storageOf(visitor: Visitor): Record<string, string> {
  if (visitor === 'firstRun') return {}
  if (visitor === 'guest') return {INTRODUCTION: 'BeforeAuthStack'}
  const account = demoAccounts[visitor]
  const customer = JSON.stringify(signInRecord(account))
  const pushToken = `device-of-${visitor}`
  return {
    INTRODUCTION: 'AfterAuthStack',
    TOKEN: account.token,
    CUSTOMER: customer,
    // Since the two are equal, the app takes its push token for registered, and doesn't send it.
    '@PUSH_TOKEN': pushToken,
    FCM_TOKEN: pushToken,
  }
}
