/*
 * Checks the rules of a post draft as pure functions, with no rendering and no server. The first
 * three tables and the line-break test turn a short list of differences into a full draft through
 * one builder, then compare what the rules return for it. They run from whether a draft can be
 * sent, through what the request contains and how letters are counted, to how an edit merges with
 * a newer post.
 */
import {
  canBePosted,
  EMPTY_DRAFT,
  hasWorkToLose,
  lengthOf,
  renewedDraft,
  requestOf,
  type FormMedia,
  type PostDraft,
} from './rules'

/**
 * No `name` here, which is how the rules recognise a photo that is already saved: it is never
 * uploaded again, only kept or deleted by its `image_id`.
 */
const photo = (image_id: string) => ({type: 'Image', url: `https://a.test/${image_id}`, image_id})
/**
 * Has a `name` but no `image_id`, so it counts as new and goes into the request.
 */
const picked = {type: 'Image', url: 'file:///a.jpg', name: 'a.jpg'}
const link = {type: 'Video', url: 'https://a.test/v', meta: ''}
/**
 * Same url as `link` but with an id, so tests can tell a saved video from a fresh preview of it.
 */
const storedLink = {...link, image_id: '9'}

type Case = Partial<PostDraft> & {was?: FormMedia[]}

/**
 * Giving `was`, even as an empty list, makes the draft an edit of a post that says "halo"; without
 * it `stored` is null, as for a new post.
 */
const draft = ({was, ...rest}: Case): PostDraft => ({
  ...EMPTY_DRAFT,
  text: 'halo',
  stored: was ? {description: 'halo', media_list: was} : null,
  ...rest,
})

const photos = {isPhotoMode: true}
/**
 * `media` equals the key of a draft whose only new photo is `picked`. A draft with another new
 * photo gets a different key, so its lost try can't count as arrived.
 */
const unanswered = {sentAt: 0, media: picked.url}
const video = {isPhotoMode: false, videoField: link.url}

// `posts` is the expected `canBePosted` and `asks` the expected `hasWorkToLose`. They differ for
// unfinished drafts, which can't be sent but would still be missed.
test.each<[string, Case, posts: boolean, asks: boolean]>([
  ['nothing', {text: ''}, false, false],
  ['photos without a text', {text: '', media: [picked], ...photos}, false, true],
  ['a link that is not accepted', video, false, true],
  ['that link in photo mode', {...video, ...photos}, true, true],
  ['an accepted link', {media: [link], ...video}, true, true],
  ['an untouched edit', {was: [photo('1')], media: [photo('1')], ...photos}, false, false],
  ['an unanswered edit that was undone', {was: [], unanswered: {media: ''}}, true, false],
  ['an edit without a photo', {was: [photo('1')], ...photos}, true, true],
  [
    'an edit whose link was previewed again',
    {was: [storedLink], media: [link], ...video},
    false,
    false,
  ],
  ['an edit without its link', {was: [storedLink]}, true, true],
])('%s', (_, given, posts, asks) => {
  expect(canBePosted(draft(given))).toBe(posts)
  expect(hasWorkToLose(draft(given))).toBe(asks)
})

// `toMatchObject` ignores fields that a row leaves out, but an array must have the same length, so
// `photos: []` proves that nothing is uploaded.
test.each<[string, Case, object]>([
  [
    'kept photos are told by their ids',
    {was: [photo('1'), photo('2')], media: [photo('2'), picked], ...photos},
    {photos: [{uri: picked.url}], deletedPhotoIds: ['1']},
  ],
  [
    'a video takes the place of all photos',
    {was: [photo('1')], media: [photo('1'), picked, link], ...video},
    {photos: [], deletedPhotoIds: ['1'], videos: [{uri: link.url}]},
  ],
  [
    'a link that was just cleared by hand is not sent',
    {was: [storedLink], media: [storedLink], isPhotoMode: false},
    {videos: [], deletedVideoIds: ['9']},
  ],
  [
    'photos take the place of the video',
    {was: [storedLink], media: [storedLink, picked], ...photos},
    {videos: [], deletedVideoIds: ['9']},
  ],
])('%s', (_, given, request) => expect(requestOf(draft(given))).toMatchObject(request))

// Of the four characters in "a\n\nb", two are line breaks: 4 - 2 = 2 letters, and the limit grows
// to 1000 + 2.
test('line breaks do not count', () =>
  expect(lengthOf(draft({text: 'a\n\nb'}))).toEqual({letters: 2, limit: 1002}))

// The third column is the media now on the server, whose text is "baru". Expected texts taken from
// it end in a space because `draftOf` appends one. In the row with another phone, id 1 was removed
// here and id 3 was added there, so 2, 3 and the picked photo remain.
test.each<[string, Case, FormMedia[], object]>([
  ['untouched words give way', {was: [], text: 'halo '}, [], {text: 'baru '}],
  ['own words stay', {was: [], text: 'milikku'}, [], {text: 'milikku'}],
  [
    'own photos come to those of another phone',
    {was: [photo('1'), photo('2')], media: [photo('2'), picked], ...photos},
    [photo('1'), photo('2'), photo('3')],
    {text: 'baru ', media: [photo('2'), photo('3'), picked]},
  ],
  [
    'a photo of a lost edit that has arrived is not there twice',
    {was: [photo('1')], text: 'lain', media: [photo('1'), picked], ...photos, unanswered},
    [photo('1'), photo('2')],
    {text: 'lain', media: [photo('1'), picked]},
  ],
  [
    'a photo that was picked after a lost edit has not arrived with it',
    {was: [], text: 'baru', media: [{...picked, url: 'file:///b.jpg'}], ...photos, unanswered},
    [photo('1')],
    {media: [{url: 'file:///b.jpg'}]},
  ],
  [
    'a lost edit that has arrived is over',
    {was: [], text: 'baru', media: [picked], ...photos, unanswered},
    [photo('1')],
    {text: 'baru ', media: [photo('1')]},
  ],
])('an edit goes on from the newest post: %s', (_, given, media_list, expected) => {
  expect(renewedDraft(draft(given), {description: 'baru', media_list})).toMatchObject(expected)
})
