import {asyncStorage, type StorageKey} from '../storage/asyncStorage'

/** Writes every navigation state to storage. It is never read back: each run starts afresh. */
export function usePersistNav({storageKey = '@NAVIGATION_STATE'}: {storageKey?: StorageKey} = {}) {
  return {
    isNavReady: true,
    initialState: undefined,
    setNavState: (state: unknown) => asyncStorage.setObject(storageKey, state ?? null),
  }
}
