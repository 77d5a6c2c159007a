import type {MentionState} from './markup'

/** A browser's field knows one colour only. */
export const shownText = ({plainText}: MentionState) => ({value: plainText})
