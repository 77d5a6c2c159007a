import {asyncStorage, type StorageKey} from '../storage/asyncStorage'

/**
 * `setNavState` saves the open screens. Only saving is built so far, so `initialState` is always
 * undefined.
 */
export function usePersistNav({storageKey = '@NAVIGATION_STATE'}: {storageKey?: StorageKey} = {}) {
  return {
    isNavReady: true,
    initialState: undefined,
    setNavState: (state: unknown) => asyncStorage.setObject(storageKey, state ?? null),
  }
}
