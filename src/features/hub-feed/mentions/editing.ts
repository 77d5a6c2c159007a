import {markupOf, mentionMarkup, TRIGGER} from './markup'
import type {MentionedMember, MentionState, Range} from './markup'

/** `markup` writes mentions as "{@}[dina](42)". `caret` is a position in the shown text. */
export type Edited = {markup: string; caret: number}

const KEYWORD = new RegExp(`(?:^|\\s)${TRIGGER}([^${TRIGGER}\\s]* ?[^${TRIGGER}\\s]*)$`)
/** Longer than any username. The limit keeps the search with `KEYWORD` fast. */
const LONGEST_KEYWORD = 64
/**
 * The part of a keyword that can be a username: "sari" in "sari, ikut" and in "sari. Ikut". In
 * "@ sari", the keyword begins with a blank. In "@sari.", the name may go on after the dot.
 */
const TYPED_NAME = /^ ?\w*(?:\.\w+)*(?:\.$)?/
/** Usernames can contain dots, but a dot at the end of a word belongs to the sentence. */
const REST_OF_WORD = /^\w*(?:\.\w+)*/

const mentionsOf = ({parts}: MentionState) => parts.filter(part => part.kind === 'mention')

/** Applies typed text to the markup. A mention whose letters change becomes plain text. */
export function applyTyping(state: MentionState, typed: string): Edited {
  const removed = changedRange(state, typed)
  const inserted = typed.slice(removed.start, typed.length - state.plainText.length + removed.end)
  // A backspace right after a mention removes the whole mention.
  const isBackspace = inserted === '' && removed.end - removed.start === 1
  const shortened = isBackspace && mentionsOf(state).find(({end}) => end === removed.end)
  const range = shortened || removed

  return {markup: replace(state, range, inserted), caret: range.start + inserted.length}
}

/** What is typed after an "@", to search members with. Undefined if no mention is being typed. */
export function keywordAt(state: MentionState, {start, end: caret}: Range) {
  const mentions = mentionsOf(state)
  if (start !== caret || mentions.some(mention => isInside(mention, caret))) return undefined

  const stretchStart = mentions.filter(({end}) => end <= caret).at(-1)?.end ?? 0
  const stretch = state.plainText.slice(stretchStart, caret)
  // Only the end of a long text is searched. This could cut "budi@home" down to "@home", which
  // `KEYWORD` would take for a mention. The "." in front prevents that.
  const tail = stretch.length > LONGEST_KEYWORD ? `.${stretch.slice(-LONGEST_KEYWORD)}` : stretch
  return KEYWORD.exec(tail)?.[1]
}

/** Replaces the "@" and the typed name with a mention of the member. */
export function insertMention(state: MentionState, caret: number, member: MentionedMember): Edited {
  const keyword = keywordAt(state, {start: caret, end: caret})
  const start = keyword === undefined ? caret : caret - keyword.length - TRIGGER.length
  const end = keyword === undefined ? caret : endOfName(state, caret, keyword, member)
  const space = (state.plainText[end] ?? '\n') === '\n' ? ' ' : ''

  return {
    markup: replace(state, {start, end}, mentionMarkup(member) + space),
    caret: start + (TRIGGER + member.name + space).length + Math.max(0, caret - end),
  }
}

/**
 * The end of the typed name. It can lie before the caret, when the next word has been typed too. It
 * can lie behind the caret: when "@sri" is corrected to "@sari", the caret stands before "ri".
 */
function endOfName(
  {plainText}: MentionState,
  caret: number,
  keyword: string,
  {name}: MentionedMember,
) {
  const [typedName = ''] = TYPED_NAME.exec(keyword) ?? []
  if (typedName !== keyword) return caret - keyword.length + typedName.length

  const [rest = ''] = REST_OF_WORD.exec(plainText.slice(caret)) ?? []
  const isOfName = name.toLowerCase().includes((keyword + rest).toLowerCase())
  return isOfName ? caret + rest.length : caret
}

/** The mention that contains the caret or ends at it. */
export const mentionAt = (state: MentionState, {start, end}: Range) =>
  start === end ? mentionsOf(state).find(part => part.start < end && end <= part.end) : undefined

const isInside = ({start, end}: Range, place: number) => start < place && place < end

const replace = ({parts, plainText}: MentionState, {start, end}: Range, markup: string) =>
  markupOf(parts, {start: 0, end: start}) +
  markup +
  markupOf(parts, {start: end, end: plainText.length})

/** The part of the old text that the member has replaced. */
function changedRange(state: MentionState, typed: string): Range {
  const old = state.plainText
  const shorter = Math.min(old.length, typed.length)
  let head = 0
  while (head < shorter && old[head] === typed[head]) head += 1
  let tail = 0
  while (tail < shorter && old.at(-1 - tail) === typed.at(-1 - tail)) tail += 1

  const rangeFrom = (start: number) => ({start, end: old.length - Math.min(tail, shorter - start)})
  const cutsMention = ({start, end}: Range) =>
    mentionsOf(state).some(mention => isInside(mention, start) || isInside(mention, end))

  // After typing "@" before "@dina", either "@" could be the new one. Takes the one that leaves the
  // mention whole.
  for (let start = head; start >= shorter - tail; start -= 1) {
    if (!cutsMention(rangeFrom(start))) return rangeFrom(start)
  }
  return rangeFrom(head)
}
