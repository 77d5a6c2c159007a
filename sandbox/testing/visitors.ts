import {demoAccounts, signInRecord, type DemoRole} from '../account/demoAccounts.ts'

export type Visitor = 'firstRun' | 'guest' | DemoRole

/** What is in the app's storage when this visitor starts the app. */
export function storageOf(visitor: Visitor): Record<string, string> {
  if (visitor === 'firstRun') return {}
  if (visitor === 'guest') return {INTRODUCTION: 'BeforeAuthStack'}
  const account = demoAccounts[visitor]
  const customer = JSON.stringify(signInRecord(account))
  return {INTRODUCTION: 'AfterAuthStack', TOKEN: account.token, CUSTOMER: customer}
}
