import {refetchPages} from '@/core/query/useCatchUp'

/**
 * The identifiers of the centre's lists. They lie apart from the lists, since the push handlers are
 * part of the app's start.
 */
export const NOTICE_LISTS = {
  hub: 'fetchListRazurNotification',
  buyer: 'fetchListAllNotification',
  seller: 'fetchListStoreNotification',
  announcements: 'listAnnoucment',
}

/** Loads these lists again under the rows that their reader looks at. */
export function refetchNotices(...lists: (keyof typeof NOTICE_LISTS)[]) {
  for (const list of lists) void refetchPages({key: [NOTICE_LISTS[list]]})
}
