import {showSnackbar} from './snackbar'

export const UNREADABLE = 'File tidak dapat dibaca. Silakan pilih yang lain.'

/** Pass it as `onUnreadable` when the member picks a file. */
export const tellUnreadable = () => showSnackbar(UNREADABLE)
