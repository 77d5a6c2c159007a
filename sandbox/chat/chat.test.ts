/*
 * Checks which chat messages are refused and when a store answers by itself, by sending messages
 * through the route. Each case builds its own sandbox, so no conversation carries over to the
 * next.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {createSandbox} from '../createSandbox.ts'
import {callerOf} from '../testing/caller.ts'
import {findConversation} from './conversations.ts'

const {buyer, seller, newcomer} = demoAccounts
const ADD = '/marketplace/chat/add'
/**
 * Each refused case changes one thing about this message or its author. `storeid` holds the member
 * id of the store's owner, not the id of the store.
 */
const MESSAGE = {
  memberid: buyer.id,
  storeid: seller.id,
  title: 'Chat Toko',
  content: 'Ada?',
  type: 'member',
}

test.each([
  ['for another buyer', newcomer, {}],
  ['in the name of the store', buyer, {type: 'store'}],
  ['to nobody', buyer, {storeid: ''}],
  ['to a member without a store', buyer, {storeid: newcomer.id}],
  ['with an unknown order', buyer, {transactionid: '1'}],
])('a message %s is refused', async (_, author, change) => {
  const caller = callerOf(createSandbox(), author.token)
  expect(await caller.multipart(ADD, {...MESSAGE, ...change})).toMatchObject({status: false})
})

test.each([
  ['a store that nobody plays answers once', '9004', ['member', 'member', 'store']],
  ['a closed store stays silent', '9029', ['member', 'member']],
])('%s', async (_, ownerId, sides) => {
  const sandbox = createSandbox()
  const caller = callerOf(sandbox, buyer.token)
  await caller.multipart(ADD, {...MESSAGE, storeid: ownerId})
  await caller.multipart(ADD, {...MESSAGE, storeid: ownerId})

  // Makes the waiting answers due now. Both messages have scheduled one, but the second finds the
  // store's answer last in the conversation and adds nothing.
  sandbox.otherSide.hurry()

  const conversation = findConversation(sandbox.state, {buyerId: buyer.id, ownerId})
  expect(conversation?.messages.map(message => message.side)).toEqual(sides)
})
