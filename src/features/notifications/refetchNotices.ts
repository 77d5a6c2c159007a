import {refetchPages} from '@/core/query/useCatchUp'

/**
 * The identifiers of the lists in the notification centre. They have a file of their own, since the
 * push handlers import it at the app's start, and the lists' code loads later.
 */
export const NOTICE_LISTS = {
  hub: 'fetchListRazurNotification',
  buyer: 'fetchListAllNotification',
  seller: 'fetchListStoreNotification',
  announcements: 'listAnnoucment',
}

/** Loads these lists again, as far as they were loaded, so that the reader keeps their place. */
export function refetchNotices(...lists: (keyof typeof NOTICE_LISTS)[]) {
  for (const list of lists) void refetchPages({key: [NOTICE_LISTS[list]]})
}
