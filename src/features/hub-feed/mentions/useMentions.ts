import {useRef, useState} from 'react'

import {applyTyping, insertMention, keywordAt, mentionAt, type Edited} from './editing'
import {parseMarkup, type MentionedMember, type MentionState, type Range} from './markup'
import {shownText} from './shownText'

type Props = {
  /** In mention markup. */
  value: string
  onChange: (markup: string) => void
}

/** While `isForced`, the field is told where to put it. Otherwise the field keeps its own. */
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
    // A backspace may take a whole mention, and the field has only seen one letter go.
    apply(edited, parseMarkup(edited.markup).plainText !== typed)
  }

  function onSelectionChange({nativeEvent}: {nativeEvent: {selection: Range}}) {
    const moved = nativeEvent.selection
    // A phone can report a key's caret before its text is drawn: that is no place in this text.
    if (outdatedState.current === mentionState) return
    // Typing has put the caret there already, and a key should redraw the field only once.
    if (isSame(moved, selection) && !isForced) return

    const mention = mentionAt(mentionState, moved)
    // A caret that was put there, or that is leaving the selected mention, stays a caret.
    const isLeft = isSame(moved, selection) || (mention && isSame(mention, selection))
    setSelection(
      mention && !isLeft ? {start: mention.start, end: mention.end, isForced: true} : moved,
    )
  }

  const fits = end <= mentionState.plainText.length

  return {
    mentionState,
    /** For a text that was put into the field from outside: the field would keep its old caret. */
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
