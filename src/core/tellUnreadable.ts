import {showSnackbar} from './snackbar'

export const UNREADABLE = 'File tidak dapat dibaca. Silakan pilih yang lain.'

/** For the `onUnreadable` of a file picker. */
export const tellUnreadable = () => showSnackbar(UNREADABLE)
