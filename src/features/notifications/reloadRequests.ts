import {memberCell} from '@/core/state/cells'

// Set by whatever makes a list stale, and set back by the list that reloads. They lie apart from
// the lists, since the push handlers are part of the app's start.

export const aReloadListNotifRaZur = memberCell('aReloadNotifRaZur', false)
export const aReloadListNotifMarket = memberCell('aReloadNotifMarket', false)
export const aReloadListUpdate = memberCell('aReloadNotifUpdate', false)
