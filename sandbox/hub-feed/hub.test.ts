/*
 * Tests the hub through its HTTP routes: posting, editing, usernames and the profiles of other
 * members. `setUp` gives a fresh sandbox, so no test sees the posts of another. Some effects do
 * not show in an answer, and for these the tests look into the sandbox's state.
 */
import {demoAccounts} from '../account/demoAccounts.ts'
import {createSandbox} from '../createSandbox.ts'
import {callerOf} from '../testing/caller.ts'
import {findPost} from './model.ts'
import {demoPosts} from './seed/demoPosts.ts'

const {buyer, seller, newcomer} = demoAccounts

function setUp() {
  const sandbox = createSandbox()
  // The target types of a member's hub notices, in the order of their list. Those with an id up to
  // 1000 are left out.
  const hubNotices = (memberId: string) =>
    sandbox.state.notifications
      .of(memberId)
      .notifications.filter(each => each.kind === 'hub' && Number(each.id) > 1000)
      .map(each => each.target.type)
  return {sandbox, hubNotices, asBuyer: callerOf(sandbox, buyer.token)}
}

const words = (text: string) => ({description: text, description_plain_text: text})

test('a new post tells whom it mentions once, and finds an audience', async () => {
  const {sandbox, hubNotices, asBuyer} = setUp()
  // The same mention goes into the new post and into its edit, yet the seller must get one notice.
  const mention = {...words(`Halo {@}[sari](${seller.id})`), 'user_id_mention[0]': seller.id}

  const {data} = await asBuyer.multipart<{id: string}>('/feed/add', mention)
  await asBuyer.multipart('/feed/update', {id: data.id, ...mention})
  // The like and the comment would otherwise still be waiting for their 8 and 15 seconds.
  sandbox.otherSide.hurry()

  expect(hubNotices(seller.id)).toEqual(['mention'])
  expect(hubNotices(buyer.id)).toEqual(['comment', 'reaction'])
})

test('a video that is sent again with an edit is still one video', async () => {
  const {sandbox, asBuyer} = setUp()
  const id = demoPosts.buyersVideo
  const {data} = await asBuyer.get<{media_list: [{url: string}]}>(`/feed/list?id=${id}`)

  // The URL is sent back just as the feed gave it. `video_meta` must come along even when empty,
  // since a video without one is refused.
  const video = {'video[0]': data.media_list[0].url, 'video_meta[0]': ''}
  const answer = await asBuyer.multipart('/feed/update', {id, ...words('Baru'), ...video})

  expect(answer.status).toBe(true)
  expect(findPost(sandbox.state, id)?.media).toHaveLength(1)
})

// The first post belongs to someone else, the second is not public, and the third request has a
// "video[1]" without a "video[0]".
test.each([
  ["another member's post", '/feed/update', {id: demoPosts.mention, ...words('x')}],
  ['a hidden post', '/feed/comment', {id: demoPosts.buyersHidden, ...words('x')}],
  ['a list with a gap', '/feed/add', {...words('x'), 'video[1]': 'https://contoh.test'}],
])('%s is refused', async (_, path, fields) => {
  expect((await setUp().asBuyer.multipart(path, fields)).status).toBe(false)
})

test('a username must be free, and stays for fourteen days', async () => {
  const asNewcomer = callerOf(setUp().sandbox, newcomer.token)
  const answers = []
  // The requests run one after another, because each answer depends on the name saved before.
  // Sending "dimas" again is accepted as no change, while "dimas2" comes too early.
  for (const username of ['Budi.Santoso', 'dimas', 'dimas', 'dimas2']) {
    answers.push((await asNewcomer.multipart('/profilefeed/updateonboard', {username})).status)
  }
  expect(answers).toEqual([false, true, true, false])
})

test("another member's profile holds nothing of their account", async () => {
  const {data} = await setUp().asBuyer.get(`/memberprofile?id=${seller.id}`)

  expect(data).toMatchObject({member_name: seller.name, member_follow: 'Following'})
  // Searches the whole answer as text, so the email address is found at any depth.
  expect(JSON.stringify(data)).not.toContain(seller.email)
})
