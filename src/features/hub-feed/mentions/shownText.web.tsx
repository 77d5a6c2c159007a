import type {MentionState} from './markup'

/** A browser's text field can show only one colour, so mentions look like the rest of the text. */
export const shownText = ({plainText}: MentionState) => ({value: plainText})
