import {cell} from '@/core/state/cells'

/** A store as its public page knows it. */
export type StoreProfile = {
  /** The owner's, which names the document of the owner's online status. */
  member_code?: string
}

/** The store whose page was loaded last. The kit's store avatar reads it, so it lives down here. */
export const aStoreProfile = cell<StoreProfile | null>('storeProfile', null)
