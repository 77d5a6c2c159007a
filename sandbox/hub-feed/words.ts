/*
 * Handles mentions inside texts: writes them, reads them from a form and notifies the members
 * concerned. A text is kept in two forms, one with the mention marks and one plain.
 */
import type {Member} from '../account/member.ts'
import {refuse} from '../frame/envelope.ts'
import type {Form} from '../frame/lists.ts'
import {tellOfDeed} from '../notifications/notify.ts'
import type {State} from '../state.ts'
import type {Post, Words} from './model.ts'

const MENTION = /\{@\}\[([^[\]]*)\]\(([^()]*)\)/g
const LONGEST_TEXT = 1000

export const mentionOf = (member: Member) => `{@}[${member.username}](${member.id})`

export const wordsOf = (text: string): Words => ({text, plainText: text.replace(MENTION, '@$1')})

const mentionedIn = (text: string) => [...text.matchAll(MENTION)].map(([, , id = '']) => id)

/** Reads the text of a post or a comment, and the ids of the members whom it mentions. */
export function readWords(form: Form) {
  const words = {text: form.text('description'), plainText: form.text('description_plain_text')}
  const mentionedIds = form.texts('user_id_mention')
  // Checked in one direction only: a member mentioned in the text but not listed here is accepted,
  // and gets no notice.
  if (mentionedIds.some(id => !mentionedIn(words.text).includes(id))) {
    refuse('Field "user_id_mention" names a member who is not in "description"', 400)
  }
  if (words.text.trim() === '') refuse('Teks tidak boleh kosong')
  // Line breaks don't count towards the limit, nor do the mention marks.
  const letters = words.plainText.replace(/[\r\n]/g, '')
  if (letters.length > LONGEST_TEXT) refuse('Teks maksimal 1000 karakter')
  return {words, mentionedIds}
}

type Mentioning = {author: Member; post: Post; mentionedIds: string[]; earlierText?: string}

/** Notifies the mentioned members, except those whom the text mentioned before an edit. */
export function tellMentioned(state: State, mentioning: Mentioning) {
  const {author, post, mentionedIds, earlierText = ''} = mentioning
  // Going through the members, not the ids, notifies a member once even if the id is listed twice,
  // and skips unknown ids.
  for (const {id} of state.account.members) {
    if (mentionedIds.includes(id) && !mentionedIn(earlierText).includes(id)) {
      tellOfDeed(state, id, {doer: author, deed: 'mention', targetId: post.id})
    }
  }
}
