/*
 * Checks, on the notifications a new sandbox starts with, which counters a read action changes and
 * how many rows each list holds. Each case creates its own sandbox, so no case sees what another
 * has marked as read.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {createSandbox} from '../createSandbox.ts'
import {callerOf} from '../testing/caller.ts'

test.each([
  ['/store/dashboard/activityread?id=3', {counter_videdevo: 1, counter_videdevo_buyer: 1}],
  [
    '/store/dashboard/activityreadall?type=nu-market',
    {counter_videdevo: 0, counter_videdevo_buyer: 0},
  ],
  ['/store/dashboard/activityreadall?type=nu-hub', {counter_razur: 0}],
  ['/store/dashboard/readupdate', {counter_update: 0}],
  ['/marketplace/event/eventnew?id=72&type=event-market', {counter_event_market: 2}],
])('%s changes only its own counters', async (path, change) => {
  const buyer = callerOf(createSandbox(), demoAccounts.buyer.token)
  const before = (await buyer.get('/store/dashboardmob')).data
  // Makes sure that the call has something to change; otherwise the last check could pass without
  // any effect.
  expect(before).not.toMatchObject(change)

  await buyer.get(path)

  // Compares the whole answer, so a change to any other counter fails too.
  expect((await buyer.get('/store/dashboardmob')).data).toEqual({...before, ...change})
})

// Three rows on page 2 mean that the buyer has 15 + 3 = 18 in all, and a page past the end is
// empty. "All" leaves out sales, so the seller's two appear only under "Store".
test.each([
  ['buyer', 'page=2&type=All&type_notification=nu-market', 3],
  ['buyer', 'page=3&type=All&type_notification=nu-market', 0],
  ['seller', 'page=1&type=All&type_notification=nu-market', 0],
  ['seller', 'page=1&type=Store&type_notification=nu-market', 2],
  ['seller', 'page=1&type=All&type_notification=nu-hub', 1],
] as const)("the %s's notifications for %s are %i rows", async (role, query, count) => {
  const member = callerOf(createSandbox(), demoAccounts[role].token)

  const {data} = await member.get(`/store/dashboard/activity?limit=15&${query}`)

  expect(data).toHaveLength(count)
})
