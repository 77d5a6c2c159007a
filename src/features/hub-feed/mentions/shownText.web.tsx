import type {MentionState} from './markup'

/** A browser's text field can show only one colour. */
export const shownText = ({plainText}: MentionState) => ({value: plainText})
