import {triggersConfig} from '@/core/format/hubText'
import {cleanText} from '@/core/format/text'
import {LINK_PATTERN} from '@/core/format/url'

// In the markup of a hub text, a mention is written as "{@}[dina](42)". Members see it as "@dina".

export const TRIGGER = triggersConfig.mention.trigger

const STORED_MENTION = /\{@\}\[([^[]*?)\]\(([^()^]*)\)/g

export type MentionedMember = {id: string; name: string}

/** Positions in the shown text. The character at `end` is not included. */
export type Range = {start: number; end: number}

type Piece =
  {kind: 'plain' | 'link'; text: string} | ({kind: 'mention'; text: string} & MentionedMember)

export type Part = Piece & Range

export type MentionState = {originalText: string; plainText: string; parts: Part[]}

/**
 * The text of a post or a comment as it is sent. `mentions` are the ids of the mentioned members.
 */
export type HubWords = {description: string; description_plain_text: string; mentions: string[]}

export const mentionMarkup = ({id, name}: MentionedMember) => `{${TRIGGER}}[${name}](${id})`

/**
 * Cuts a text with markup into mentions, links and plain text. An empty text gives one empty part.
 */
export function parseMarkup(markup: string): MentionState {
  // Texts from a browser contain "\r\n", which would shift the positions of mentions in the field.
  const pieces = splitAt(markup.replaceAll('\r\n', '\n'), STORED_MENTION, mentionPiece, splitLinks)
  let plainText = ''
  const parts = (pieces.length > 0 ? pieces : [plainPiece('')]).map((piece): Part => {
    const start = plainText.length
    plainText += piece.text
    return {...piece, start, end: plainText.length}
  })
  return {originalText: markup, plainText, parts}
}

/** The text as it is sent. Emoji and accented letters are removed, since only ASCII is allowed. */
export function wordsOf(markup: string): HubWords {
  const {plainText, parts} = parseMarkup(markup)
  return {
    description: cleanText(markup),
    description_plain_text: cleanText(plainText),
    mentions: parts.flatMap(part => (part.kind === 'mention' && part.id ? [part.id] : [])),
  }
}

/**
 * The markup of the text between `start` and `end`. A mention that is only partly inside becomes
 * plain text.
 */
export const markupOf = (parts: Part[], {start, end}: Range) =>
  parts
    .map(part =>
      part.kind === 'mention' && start <= part.start && part.end <= end
        ? mentionMarkup(part)
        : part.text.slice(Math.max(0, start - part.start), Math.max(0, end - part.start)),
    )
    .join('')

const plainPiece = (text: string): Piece => ({kind: 'plain', text})

const mentionPiece = ([, name = '', id = '']: string[]): Piece => ({
  kind: 'mention',
  text: TRIGGER + name,
  name,
  id,
})

const splitLinks = (text: string) =>
  splitAt(
    text,
    LINK_PATTERN,
    ([link = '']) => ({kind: 'link', text: link}),
    rest => [plainPiece(rest)],
  )

function splitAt(
  text: string,
  pattern: RegExp,
  ofMatch: (match: string[]) => Piece,
  ofRest: (rest: string) => Piece[],
) {
  const pieces: Piece[] = []
  let position = 0
  for (const match of text.matchAll(pattern)) {
    if (match.index > position) pieces.push(...ofRest(text.slice(position, match.index)))
    pieces.push(ofMatch(match))
    position = match.index + match[0].length
  }
  return position < text.length ? [...pieces, ...ofRest(text.slice(position))] : pieces
}
