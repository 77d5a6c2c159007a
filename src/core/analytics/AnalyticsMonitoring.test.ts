/*
 * Checks what `AnalyticsMonitoring` hands to the tracking services, in which order, and what still
 * happens when one of them fails. Proxies stand in for the service modules and add their calls to
 * `mockCalls`, while `mockFailingService` names the service whose calls reject. Both variables are
 * reset before each test.
 */
import {AnalyticsMonitoring} from './AnalyticsMonitoring'

/**
 * The prefix `mock` is needed: Jest moves the `jest.mock` calls above the imports and lets their
 * factories use outside variables only if they are named like this.
 */
let mockCalls: [operation: string, ...args: unknown[]][] = []
let mockFailingService: string | undefined

/** Records the calls of all five services in one list, so that a test can check their order. */
function mockService(service: string) {
  const operation =
    (name: string) =>
    async (...args: unknown[]) => {
      // The call is recorded before the error is thrown, so a service that is down still counts as
      // tried.
      mockCalls.push([`${service}.${name}`, ...args])
      if (service === mockFailingService) throw new Error('down')
    }
  // The proxy answers to whatever method name is asked for, so no list of methods has to be kept.
  // For 'analytics' the mocked module exports `analyticsService`, and its `logEvent` is recorded
  // as 'analytics.logEvent'.
  return {[`${service}Service`]: new Proxy({}, {get: (_, name) => operation(String(name))})}
}

jest.mock('@/platform/tracking/analyticsService', () => mockService('analytics'))
jest.mock('@/platform/tracking/attributionService', () => mockService('attribution'))
jest.mock('@/platform/tracking/engagementService', () => mockService('engagement'))
jest.mock('@/platform/tracking/marketingService', () => mockService('marketing'))
jest.mock('@/platform/tracking/socialEventsService', () => mockService('socialEvents'))

const operations = () => mockCalls.map(([operation]) => operation)

beforeEach(() => {
  mockCalls = []
  mockFailingService = undefined
})

test('an event reaches the five services in order, each in its own form', async () => {
  // `hint` is null, so it is missing from the attribution service's texts but reaches the others
  // as it is. The boolean `isFirst` reaches none of them.
  const sent = {value: 1500, coupon: 'HEMAT', items: [{item_id: '1'}], hint: null}
  const params = {...sent, isFirst: true}
  await AnalyticsMonitoring.logEvent('big sale day', params)

  expect(mockCalls).toEqual([
    [
      'attribution.logEvent',
      {
        name: 'big sale day',
        canonicalIdentifier: 'custom-event',
        currency: 'IDR',
        customData: {value: '1500', coupon: 'HEMAT'},
      },
    ],
    ['socialEvents.logEvent', 'big sale day', sent],
    ['analytics.logEvent', 'bigsaleday', sent],
    ['marketing.trackEvent', 'big sale day', sent],
    ['engagement.logEvent', 'bigsaleday', 'fbs', sent],
  ])
  expect(params.isFirst).toBe(true)
})

test('a paid order is reported without what is between buyer and store, which it keeps', async () => {
  const line = {
    product: 'Voucher',
    note: 'akun budi, sandi naga77',
    transaction_voucher: [{transaction_voucher_value: 'KODE-1'}],
  }
  // `bank_account` is dropped at the top level, and `note` and `transaction_voucher` inside the
  // list. `voucher_code` stays, so the removal doesn't take everything that has to do with
  // vouchers.
  const order = {value: 5000, voucher_code: 'HEMAT', bank_account: '8801', data_detail: [line]}
  await AnalyticsMonitoring.logEvent('paymentComplete', order)

  expect(mockCalls).toContainEqual([
    'analytics.logEvent',
    'paymentComplete',
    {value: 5000, voucher_code: 'HEMAT', data_detail: [{product: 'Voucher'}]},
  ])
  expect(line.transaction_voucher).toHaveLength(1)
})

test.each(['token', 'fcmToken', 'member_password', 'pin', 'newPin', 'otp_code'])(
  'no service sees a field named %p',
  async field => {
    // The secret stands both at the top and inside a nested list, so removing only the outer field
    // isn't enough.
    const record = {member_name: 'Budi', [field]: 'RAHASIA', nested: [{[field]: 'RAHASIA'}]}
    await AnalyticsMonitoring.logEvent('userRegister', record)
    await AnalyticsMonitoring.setUserProperties(record)

    // Five calls come from the event and two from the profile. Without this count, the next check
    // would also pass if nothing had been sent.
    expect(mockCalls).toHaveLength(7)
    expect(JSON.stringify(mockCalls)).not.toContain('RAHASIA')
  },
)

// The counts follow the order in `fanOutEvent`. Attribution comes first, so its failure ends the
// event after 1 call. Marketing comes fourth, but its failure is caught separately, so engagement
// still gets its turn and the count is 5.
test.each([
  ['attribution', 1],
  ['socialEvents', 2],
  ['analytics', 3],
  ['marketing', 5],
  ['engagement', 5],
])(
  'with %s down, %d services are tried and the caller never hears of it',
  async (service, tried) => {
    mockFailingService = service

    await expect(AnalyticsMonitoring.logEvent('purchase')).resolves.toBeUndefined()
    expect(mockCalls).toHaveLength(tried)
  },
)

test('marketing tracks the log-out before it forgets the member', async () => {
  await AnalyticsMonitoring.logEvent('userLogout')

  // The slice skips the calls to attribution, social events and analytics, which come before
  // marketing.
  expect(operations().slice(3)).toEqual([
    'marketing.trackEvent',
    'marketing.logOutAndClearIdentity',
    'engagement.logEvent',
  ])
})

test('the member is named to the services and forgotten again, even with one down', async () => {
  // Attribution is the first step both when the member is named and when they are forgotten, so
  // its failure would stop the other steps if the errors weren't caught one by one.
  mockFailingService = 'attribution'
  await AnalyticsMonitoring.logUserID('7')
  await AnalyticsMonitoring.resetUserID()

  expect(mockCalls).toEqual([
    ['attribution.setIdentity', '7'],
    ['analytics.setUserId', '7'],
    ['socialEvents.setUserId', '7'],
    ['marketing.setUserIdentity', '7'],
    ['marketing.logIn', '7'],
    ['engagement.setUserId', '7'],
    ['attribution.logOut'],
    ['analytics.setUserId', null],
    ['engagement.clearUser'],
  ])
})

test('the profile goes to analytics as texts and to marketing with the country code', async () => {
  const profile = {member_phone: '0812', pin_activated: 1, shipping: 'ya', store_status: null}
  await AnalyticsMonitoring.setUserProperties(profile)

  // For analytics, the number 1 becomes '1' and the null `store_status` is left out, while
  // marketing gets an empty text for it. In '0812' the leading 0 gives way to 62, which makes
  // '62812'.
  expect(mockCalls).toEqual([
    ['analytics.setUserProperties', {member_phone: '0812', pin_activated: '1', shipping: 'ya'}],
    ['marketing.updateUserProfile', expect.objectContaining({MOBILE: '62812', STORE_STATUS: ''})],
  ])
})
