import {useRef, useState} from 'react'

import {applyTyping, insertMention, keywordAt, mentionAt, type Edited} from './editing'
import {parseMarkup, type MentionedMember, type MentionState, type Range} from './markup'
import {shownText} from './shownText'

type Props = {
  /** The text of the field, in which mentions are markup (`markup.ts`). */
  value: string
  onChange: (markup: string) => void
}

/** The caret or the selected text: reported by the field or, with `isForced`, set by the app. */
type Selection = Range & {isForced?: boolean}

/**
 * Turns a text field into one with mentions: spread `textInputProps` on the field, and
 * `triggers.mention` on `MentionSuggestions`.
 */
export function useMentions({value, onChange}: Props) {
  const mentionState = parseMarkup(value)
  const [selection, setSelection] = useState<Selection>({start: 0, end: 0})
  const {start, end, isForced} = selection
  const outdatedState = useRef<MentionState>(null)

  function apply({markup, caret}: Edited, movesCaret: boolean) {
    if (markup !== value) outdatedState.current = mentionState
    onChange(markup)
    setSelection({start: caret, end: caret, isForced: movesCaret})
  }

  function onChangeText(typed: string) {
    const edited = applyTyping(mentionState, typed)
    // `applyTyping` may have removed a whole mention instead of one letter, which moves the caret.
    apply(edited, parseMarkup(edited.markup).plainText !== typed)
  }

  function onSelectionChange({nativeEvent}: {nativeEvent: {selection: Range}}) {
    const moved = nativeEvent.selection
    // A phone can report the new caret before the new text is rendered. That caret doesn't fit the
    // old text, so it is ignored.
    if (outdatedState.current === mentionState) return
    // After typing, `onChangeText` has already stored this caret. Storing it again would draw the
    // field twice.
    if (isSame(moved, selection) && !isForced) return

    const mention = mentionAt(mentionState, moved)
    // The first tap on a mention selects all of it. The next one places the caret.
    const isLeft = isSame(moved, selection) || (mention && isSame(mention, selection))
    setSelection(
      mention && !isLeft ? {start: mention.start, end: mention.end, isForced: true} : moved,
    )
  }

  const fits = end <= mentionState.plainText.length

  return {
    mentionState,
    /** Call it after the app has changed the text, because the caret stays where it was. */
    moveCaretToEnd() {
      const {length} = mentionState.plainText
      setSelection({start: length, end: length, isForced: true})
    },
    triggers: {
      mention: {
        keyword: fits ? keywordAt(mentionState, selection) : undefined,
        onSelect: (member: MentionedMember) =>
          apply(insertMention(mentionState, end, member), true),
      },
    },
    textInputProps: {
      ...shownText(mentionState),
      selection: isForced && fits ? {start, end} : undefined,
      onChangeText,
      onSelectionChange,
    },
  }
}

const isSame = (one: Range, other: Range) => one.start === other.start && one.end === other.end
