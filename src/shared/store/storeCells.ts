import {cell} from '@/core/state/cells'

/** A store as its public page knows it. */
export type StoreProfile = {
  /** The owner's, which names the document of the owner's online status. */
  member_code?: string
}

/** The store whose page was loaded last. `StoreAvatar` reads it. */
export const aStoreProfile = cell<StoreProfile | null>('storeProfile', null)
