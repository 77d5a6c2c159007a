import {showSnackbar} from './snackbar'

export const UNREADABLE = 'File tidak dapat dibaca. Silakan pilih yang lain.'

/**
 * Tells the member that the chosen file can't be read. Pass it to a file picker as `onUnreadable`.
 */
export const tellUnreadable = () => showSnackbar(UNREADABLE)
