import {refetchPages} from '@/core/query/useCatchUp'

/**
 * The cache keys of the lists of notices. They have their own file, since push handlers need them
 * before the lists' code has loaded.
 */
export const NOTICE_LISTS = {
  hub: 'fetchListRazurNotification',
  buyer: 'fetchListAllNotification',
  seller: 'fetchListStoreNotification',
  announcements: 'listAnnoucment',
}

/** Loads all shown pages of these lists again, so that the scroll position stays. */
export function refetchNotices(...lists: (keyof typeof NOTICE_LISTS)[]) {
  for (const list of lists) void refetchPages({key: [NOTICE_LISTS[list]]})
}
