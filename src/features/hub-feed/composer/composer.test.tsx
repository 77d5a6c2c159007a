/*
 * Drives the whole app as a buyer against a sandbox server, to check what becomes of a post whose
 * answer is late, lost or refused, and how drafts live on between visits. `sandbox.fail` holds,
 * cuts or replaces the answers of one path, and `release` ends that. The order of press, wait and
 * release therefore decides which moment a test is about. Results are checked on the screen, in
 * the requests, and in the sandbox's own posts, which show what was really stored.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'

import {logoutTask} from '@/auth/logout/logout'
import {aSignInField, signInTask} from '@/auth/signin/signinState'
import {
  RAZUR_FEED_ADD,
  RAZUR_FEED_GALLERY,
  RAZUR_FEED_UPDATE,
  TIMELINE_LISTS,
} from '@/core/api/endpoints'
import {goBack, openRoute, pushRoute} from '@/core/navigation/openRoute'
import {readCell, writeCell} from '@/core/state/cells'
import {runTask} from '@/core/tasks/runTask'
import {mediaPicker} from '@/platform/mediaPicker/mediaPicker'
import {openHubRoute} from '@/shared/hub/hubRoutes'
import {aWelcomeHubPlaceholder} from '@/shared/hub/welcome'
import {pauseBeforeNextPress} from '@/testing/pauseBeforeNextPress'
import {pickedPhoto} from '@/testing/pickedPhoto'
import {currentRoute, perform, pressBackKey, renderApp, routeOpens} from '@/testing/renderApp'
import {setUpSandbox} from '@/testing/setUpSandbox'
import {answersDrawn} from '@/testing/settle'

import {demoAccounts} from '../../../../sandbox/account/demoAccounts.ts'
import {serverTime} from '../../../../sandbox/frame/formats.ts'
import {createPost} from '../../../../sandbox/hub-feed/model.ts'
import {demoPosts} from '../../../../sandbox/hub-feed/seed/demoPosts.ts'
import {afPostingTimelineData, changePost} from '../state/posts'
import {timelineDetailTask} from '../state/timelineState'
import {takePreview} from './state/mediaChoices'
import {afPostDraft, changeDraft, holdDraft} from './state/postDraft'
import {canBePosted} from './state/rules'

const sandbox = setUpSandbox()
const own = demoPosts.buyersTwoPhotos
const MAY_BE_STORED = 'Postinganmu mungkin sudah tersimpan. Periksa dulu sebelum mengirimnya lagi.'
type Fault = Partial<Parameters<typeof sandbox.fail>[0]>

/**
 * Looked up in the server's state at each call, so it shows what was saved and not what the app
 * holds.
 */
const ownPost = () => sandbox.state.hubFeed.posts.find(({id}) => id === own)
const box = () => screen.findByPlaceholderText('Apa yang sedang kamu pikirkan...')
const type = async (text: string) => fireEvent.changeText(await box(), text)
const linkField = () => screen.getByPlaceholderText('Masukkan link video')
/**
 * Says only that the composer is no longer the current screen.
 */
const hasClosed = () => waitFor(() => expect(currentRoute().name).not.toBe('CreatePost'))

async function press(name: string) {
  // A button can be disabled or loading for a moment, and a press would then be lost. It is looked
  // up again afterwards, because a render may have replaced it.
  await waitFor(() => expect(screen.getByRole('button', {name})).toBeEnabled())
  await fireEvent.press(screen.getByRole('button', {name}))
}

/**
 * The server stores the post, but its answer is lost, and the feed can't be loaded at that moment.
 */
async function pressAndLose(button: string, path: string) {
  // `afterWork` lets the server store the post before `cut` drops the answer. `hold` keeps that
  // moment back, so that the outage of the feed can be set in between.
  const sending = sandbox.fail({path, hold: true, cut: true, afterWork: true, times: 1})
  await press(button)
  await waitFor(() => expect(sandbox.requestsTo(path)).toHaveLength(1))
  // Has to come before the release. After a lost answer the app looks for the post in the feed,
  // and if it found it, the composer would close instead of showing the message.
  const outage = sandbox.fail({path: TIMELINE_LISTS, cut: true})
  sending.release()
  await screen.findByText(MAY_BE_STORED)
  outage.release()
}

const openNew = () => perform(() => openHubRoute('CreatePost'))

async function openEdit() {
  // Without the post in its cell, the composer would replace itself with the post's page.
  await runTask(timelineDetailTask, own)
  await perform(() => openHubRoute('CreatePost', {timelineId: own}))
  // The button appears only when the load is over, since a spinner stands in place of the form
  // until then.
  await screen.findByText('Ubah Post')
}

beforeEach(() => renderApp({as: 'buyer'}))

test('a post stays after a lost connection, and goes out once for two presses', async () => {
  const names = ['a.gif', 'DSC_1.JPG']
  // One of the two files has a format that is not accepted. The message names the rule, and the
  // other file goes on alone, as `image[0]` below.
  jest
    .spyOn(mediaPicker, 'fromGallery')
    .mockResolvedValue(names.map(name => ({...pickedPhoto, name})))
  writeCell(aWelcomeHubPlaceholder, true)
  await perform(() => pushRoute('SocialHub'))
  await fireEvent.press(await screen.findByRole('tab', {name: 'Galeri'}))
  await openNew()
  await type('Halo semua')
  await press('Upload Foto (Maksimal 5 foto)')
  await screen.findByText(/format yang didukung hanya JPG/)
  await press('OK')

  // Cut without `afterWork`, so the server has stored nothing and the post has to be sent again.
  sandbox.fail({path: RAZUR_FEED_ADD, cut: true, times: 1})
  await press('Buat Post')
  await screen.findByText(MAY_BE_STORED)

  // Holds the second request, so that the last press comes while it is running and must not add
  // another.
  const slow = sandbox.fail({path: RAZUR_FEED_ADD, hold: true})
  await press('Buat Post')
  await press('Buat Post')
  slow.release()
  await hasClosed()

  // Three presses, two requests: the one that was cut and the one that was held.
  expect(sandbox.requestsTo(RAZUR_FEED_ADD)).toHaveLength(2)
  expect(sandbox.requestsTo(RAZUR_FEED_ADD)[1]?.body).toEqual({
    description: 'Halo semua',
    description_plain_text: 'Halo semua',
    'image[0]': expect.objectContaining({name: 'DSC_1.JPG'}),
  })
  expect(readCell(aWelcomeHubPlaceholder)).toBe(false)
  const galleryLoads = () => sandbox.requestsTo(RAZUR_FEED_GALLERY).map(({query}) => query.type)
  // The first two loads come from opening the gallery. The third follows the new post and asks for
  // photos alone, as the post has a photo and no video.
  await waitFor(() => expect(galleryLoads()).toEqual(['foto', 'video', 'foto']))
})

// An edit has photos already, so its button for adding one has a different name.
test.each([
  ['a new post', openNew, 'Upload Foto (Maksimal 5 foto)', RAZUR_FEED_ADD, 'Buat Post'],
  ['an edit', openEdit, 'Tambah foto', RAZUR_FEED_UPDATE, 'Ubah Post'],
])('%s whose answer was lost is not sent twice', async (_, open, addPhoto, path, button) => {
  jest.spyOn(mediaPicker, 'fromGallery').mockResolvedValue([pickedPhoto])
  await open()
  await type('Halo semua')
  await press(addPhoto)

  await pressAndLose(button, path)
  // The second press can't find out whether the post was stored, because the feed answers 429.
  // That must not lead to another request. The third press finds the post and closes the composer.
  const busy = sandbox.fail({path: TIMELINE_LISTS, status: 429})
  await press(button)
  await answersDrawn(sandbox)
  busy.release()
  await pauseBeforeNextPress()
  await press(button)
  await hasClosed()
  expect(sandbox.requestsTo(path)).toHaveLength(1)
})

// The last number is the place of the added photo: 1 in a new post, 3 in the edit, whose post has
// two photos.
test.each([
  ['a new post', openNew, 'Upload Foto (Maksimal 5 foto)', RAZUR_FEED_ADD, 'Buat Post', 1],
  ['an edit', openEdit, 'Tambah foto', RAZUR_FEED_UPDATE, 'Ubah Post', 3],
])('the photo of %s that takes the place of a lost one goes out', async (...given) => {
  const [, open, addPhoto, path, button, count] = given
  const gallery = jest.spyOn(mediaPicker, 'fromGallery').mockResolvedValue([pickedPhoto])
  await open()
  await type('Halo semua')
  await press(addPhoto)
  await pressAndLose(button, path)

  // A different photo makes the draft differ from what the server has stored. So, unlike in the
  // test before, a second request has to go out, and it must carry the new file.
  gallery.mockResolvedValue([{...pickedPhoto, uri: 'file:///cache/2.jpeg', name: 'lain.jpg'}])
  await press(`Hapus foto ${count}`)
  await press(addPhoto)
  await press(button)
  await hasClosed()
  expect(sandbox.requestsTo(path)[1]?.body).toMatchObject({'image[0]': {name: 'lain.jpg'}})
})

test('an edit that is changed after a lost answer has its new photo once', async () => {
  jest.spyOn(mediaPicker, 'fromGallery').mockResolvedValue([pickedPhoto])
  await openEdit()
  await press('Tambah foto')
  await pressAndLose('Ubah Post', RAZUR_FEED_UPDATE)
  await type('Lain')
  await press('Ubah Post')
  await hasClosed()
  // The two photos the post had and the one that was added. If the second save sent the added
  // photo again, there would be four.
  expect(ownPost()).toMatchObject({text: 'Lain', media: [{}, {}, {}]})
})

test("a member's first post is found after a lost answer", async () => {
  await openNew()
  await type('Halo semua')
  // The first read of the feed has null in place of a list, as for a member without posts. It has
  // to count as an empty feed, so that the stored post is recognised as new afterwards.
  sandbox.fail({path: TIMELINE_LISTS, body: {status: true, data: null}, times: 1})
  sandbox.fail({path: RAZUR_FEED_ADD, cut: true, afterWork: true, times: 1})
  await press('Buat Post')
  await hasClosed()
})

const postsOf = (words: string) =>
  sandbox.state.hubFeed.posts.filter(({text}) => text === words).length

// The feed answers normally, fails at the first read, or refuses each read. `times: 0` makes a
// fault that never strikes.
test.each<[string, Fault]>([
  ['', {times: 0}],
  [', also when the feed does not answer before', {cut: true, times: 1}],
  [', also when the feed may not be read', {status: 403}],
])('a lost post is not taken for an earlier one with its words%s', async (_, fault) => {
  const words = {text: 'Halo', plainText: 'Halo'}
  // Has the author, the words and about the time of the post that is sent next, so none of these
  // can tell the two apart.
  const earlier = {id: '900', authorId: demoAccounts.buyer.id, created: serverTime(), ...words}
  sandbox.state.hubFeed.posts.unshift(createPost(earlier))
  await openNew()
  await type('Halo')
  // Nothing is stored here. The count of 1 below is the earlier post, and taking it for the lost
  // one would wrongly close the composer.
  sandbox.fail({path: RAZUR_FEED_ADD, cut: true, times: 1})
  sandbox.fail({path: TIMELINE_LISTS, ...fault})
  await press('Buat Post')
  await screen.findByText(MAY_BE_STORED)
  expect(postsOf('Halo')).toBe(1)
  await press('Buat Post')
  await hasClosed()
  expect(postsOf('Halo')).toBe(2)
})

test('a lost post is not taken for an older one that a deletion has moved onto the page', async () => {
  const {posts} = sandbox.state.hubFeed
  // Each post goes to the front, so `G` is the newest and `Halo` the eighth.
  for (const text of ['Halo', 'A', 'B', 'C', 'D', 'E', 'F', 'G']) {
    const words = {text, plainText: text}
    const authorId = demoAccounts.buyer.id
    posts.unshift(createPost({id: `90${text}`, authorId, created: serverTime(), ...words}))
  }
  await openNew()
  await type('Halo')
  const sending = sandbox.fail({path: RAZUR_FEED_ADD, hold: true, cut: true, times: 1})
  await press('Buat Post')
  await waitFor(() => expect(sandbox.requestsTo(RAZUR_FEED_ADD)).toHaveLength(1))
  // Removes `G` after the request has gone out and before its answer is lost. `Halo` moves up to
  // the seventh place, so it can appear on a page that did not have it before, though it is older
  // than the sending.
  posts.shift()
  sending.release()
  await screen.findByText(MAY_BE_STORED)
})

test('a lost post waits while its author looks for it, and can be dropped and written again', async () => {
  await perform(() => openRoute('HomeHub'))
  await openNew()
  await type('Halo')
  await pressAndLose('Buat Post', RAZUR_FEED_ADD)
  // Closes without a question, because the answer was lost on this visit. The draft is kept.
  await pressBackKey()
  await hasClosed()
  await screen.findByText('Halo')

  await openNew()
  expect(await box()).toHaveTextContent('Halo')
  await pressBackKey()
  // The unanswered try is now from an earlier visit, so leaving asks, and a yes drops the draft
  // together with that try.
  await press('Yakin')
  await hasClosed()

  await openNew()
  await type('Halo')
  // This second post has the same words and is not stored. The first `Halo`, which is in the feed,
  // must not be taken for it, so the next press has to send again.
  sandbox.fail({path: RAZUR_FEED_ADD, cut: true, times: 1})
  await press('Buat Post')
  await waitFor(() => expect(sandbox.requestsTo(RAZUR_FEED_ADD)).toHaveLength(2))
  await press('Buat Post')
  await hasClosed()
  // The first one, stored although its answer was lost, and the one written again on purpose.
  expect(postsOf('Halo')).toBe(2)
})

test('whoever leaves a lost edit sees whether it was saved', async () => {
  await openEdit()
  await type('Baru')
  await pressAndLose('Ubah Post', RAZUR_FEED_UPDATE)
  await pressBackKey()
  await hasClosed()
  // Nothing is pressed after the composer has closed, so the saved words have to reach the cell
  // without the member's help.
  await waitFor(() =>
    expect(readCell(afPostingTimelineData(own))).toMatchObject({description: 'Baru'}),
  )
})

test.each<[string, Fault, string]>([
  ['lost', {cut: true, afterWork: true}, MAY_BE_STORED],
  ['sent', {}, 'Postingan berhasil dibuat'],
])('a feed that can not load a %s post says so', async (_, fault, message) => {
  await perform(() => openRoute('HomeHub'))
  await openNew()
  await type('Halo')
  const sending = sandbox.fail({path: RAZUR_FEED_ADD, hold: true, ...fault})
  await press('Buat Post')
  await waitFor(() => expect(sandbox.requestsTo(RAZUR_FEED_ADD)).toHaveLength(1))
  await pressBackKey()
  await hasClosed()

  // Set when the feed is open again and before the sending ends, so it hits the load that follows
  // the sending.
  const outage = sandbox.fail({path: TIMELINE_LISTS, cut: true})
  sending.release()
  await screen.findByText(message)
  await screen.findByText('Coba Lagi')
  outage.release()
  await press('Coba Lagi')
  await screen.findByText('Halo')
})

test('a post that arrives after its author has logged out and in again is in the open feed', async () => {
  await openNew()
  await type('Halo')
  const sending = sandbox.fail({path: RAZUR_FEED_ADD, hold: true})
  await press('Buat Post')
  await waitFor(() => expect(sandbox.requestsTo(RAZUR_FEED_ADD)).toHaveLength(1))

  // The request outlives the session in which it was sent.
  await perform(() => runTask(logoutTask))
  writeCell(aSignInField, demoAccounts.buyer)
  await perform(() => runTask(signInTask))
  await perform(() => openRoute('HomeHub'))
  // Waits until the feed of the new session is drawn. `Halo` then has to come from what the late
  // answer sets off, not from the first load.
  await screen.findAllByText(/^Akhirnya naik peringkat/)
  sending.release()
  await screen.findByText('Halo')
})

test('an edit keeps its photos when the post is loaded again, and takes an answer without videos', async () => {
  await openEdit()
  // Puts the post into its cell anew under the open form. Its photos must still count as
  // unchanged, so the request below has the words and no images.
  await runTask(timelineDetailTask, own)
  // The answer has no list of videos, and its `image_id` is the number 1, which the cell is
  // expected to hold as the string '1'.
  const data = {description: 'Baru', image: [{image_id: 1, image_url: 'https://a.test/1'}]}
  sandbox.fail({path: RAZUR_FEED_UPDATE, body: {status: true, data}})
  await type('Baru')
  await press('Ubah Post')
  await hasClosed()

  expect(sandbox.requestsTo(RAZUR_FEED_UPDATE)[0]?.body).toEqual({
    id: own,
    description: 'Baru',
    description_plain_text: 'Baru',
  })
  expect(readCell(afPostingTimelineData(own))).toMatchObject({
    description: 'Baru',
    status: 'Diedit',
    media_list: [{image_id: '1', type: 'Image', url: 'https://a.test/1'}],
  })
})

test('an answer with the text alone leaves a post its photos', async () => {
  await openEdit()
  // Without a list of images the answer says nothing about them, so the two photos of the post
  // must stay.
  const body = {status: true, data: {description: 'Baru'}}
  sandbox.fail({path: RAZUR_FEED_UPDATE, body, afterWork: true})
  await type('Baru')
  await press('Ubah Post')
  await hasClosed()
  expect(readCell(afPostingTimelineData(own))).toMatchObject({
    description: 'Baru',
    media_list: [{type: 'Image'}, {type: 'Image'}],
  })
})

test('the text of a video post can be changed when nothing answers for its link any more', async () => {
  await runTask(timelineDetailTask, own)
  const video = {type: 'Video', url: 'https://a.test/v', image_id: '1'}
  changePost(writeCell, own, {media_list: [video]})
  const leave = holdDraft(own)
  // The link gets no preview. As it belonged to the post before the edit, that must not keep the
  // changed text from being posted.
  takePreview(own, undefined)
  changeDraft(own, {text: 'Baru'})
  expect(canBePosted(readCell(afPostDraft(own)))).toBe(true)
  leave()
})

test('a discarded post leaves nothing to the next one', async () => {
  jest.spyOn(mediaPicker, 'fromGallery').mockResolvedValue([pickedPhoto])
  await openNew()
  await type('Halo')
  await press('Upload Foto (Maksimal 5 foto)')
  await screen.findByLabelText('Hapus foto 1')
  await press('Tambah URL Youtube')
  // The link is typed but not confirmed. This half-finished entry has to go with the draft too, as
  // the empty field at the end shows.
  await fireEvent.changeText(linkField(), 'youtu.be/abc')
  await pressBackKey()
  await press('Yakin')
  await hasClosed()

  await openNew()
  expect(await box()).toHaveTextContent('', {exact: true})
  expect(screen.queryByLabelText('Hapus semua foto')).toBeNull()
  expect(screen.queryByLabelText('Hapus link video')).toBeNull()
  await press('Tambah URL Youtube')
  expect(linkField()).toHaveDisplayValue('')
  // Nothing was written this time, so the composer closes without asking.
  await pressBackKey()
  await hasClosed()
})

test('a mention that exceeds the limit is not cut off', async () => {
  await openNew()
  await perform(() => changeDraft('', {text: `${'a'.repeat(1000)}{@}[dina](42)`}))
  expect(await box()).toHaveProp('maxLength', 1005)
})

test('each post keeps a draft of its own', async () => {
  await openNew()
  await type('Belum selesai')
  // Opens the edit on top of the new post, so two composers are open at once, each with its own id
  // and draft.
  await openEdit()
  await type('Sedang diubah')
  // Goes back past the question of the header's button, so the draft is kept and not dropped.
  await perform(goBack)
  expect(await box()).toHaveTextContent('Belum selesai')
  await screen.findByText('Buat Post')

  await perform(goBack)
  await openEdit()
  expect(await box()).toHaveTextContent('Sedang diubah')
})

// The last column is the text that remains in the form: none after a yes, and the whole text when
// the post may have to be sent again.
test.each<[string, Fault, string, string]>([
  ['a yes', {}, 'Postingan berhasil dibuat', ''],
  ['a refusal', {body: {status: false, message: 'Coba nanti'}}, 'Coba nanti', 'Pertama'],
  ['no answer', {cut: true}, MAY_BE_STORED, 'Pertama'],
])('left during the sending, which ends in %s', async (_, fault, message, left) => {
  const slow = sandbox.fail({path: RAZUR_FEED_ADD, hold: true, times: 1, ...fault})
  await openNew()
  await type('Pertama')
  await press('Buat Post')
  await waitFor(() => expect(sandbox.requestsTo(RAZUR_FEED_ADD)).toHaveLength(1))
  await pressBackKey()
  await hasClosed()

  await openNew()
  expect(await box()).toHaveTextContent('Pertama')
  // The new composer takes up the run that the closed one started, so its field is locked until
  // that run ends.
  expect(await box()).toHaveProp('readOnly', true)
  slow.release()
  await screen.findByText(message)
  expect(await box()).toHaveTextContent(left, {exact: true})
  expect(await box()).toHaveProp('readOnly', false)
})

test.each([
  ['Cart', () => pushRoute('Cart')],
  ['Comment', () => openHubRoute('Comment', {timelineId: own})],
])('a post that is sent from under the screen %s leaves no composer behind', async (name, open) => {
  const slow = sandbox.fail({path: RAZUR_FEED_ADD, hold: true})
  await openNew()
  await type('Halo')
  await press('Buat Post')
  // Opens another screen while the post is still being sent, so the composer has to close from
  // underneath it.
  await perform(open)
  slow.release()
  await screen.findByText('Postingan berhasil dibuat')
  expect(currentRoute().name).toBe(name)

  // One step back has to reach the screen from before the composer. A composer left in the stack
  // would appear here instead.
  await pressBackKey()
  await routeOpens('Marketplace')
})

test('an edit begins with the newest words, and says when it can not', async () => {
  await runTask(timelineDetailTask, own)
  // Changes the post on the server after the app has loaded it, so the app's copy is out of date.
  Object.assign(ownPost() ?? {}, {text: 'Baru'})
  const outage = sandbox.fail({path: TIMELINE_LISTS, cut: true})
  await perform(() => openHubRoute('CreatePost', {timelineId: own}))
  await screen.findByText(/belum bisa dimuat/)
  // The failed load does not block the edit: the form opens with the old words, under the notice.
  expect(await box()).not.toHaveTextContent('Baru')

  outage.release()
  await press('Coba Lagi')
  await waitFor(async () => expect(await box()).toHaveTextContent('Baru'))
  expect(screen.queryByText(/belum bisa dimuat/)).toBeNull()
})
