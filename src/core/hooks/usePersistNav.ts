import {asyncStorage, type StorageKey} from '../storage/asyncStorage'

/**
 * Saves the open screens on the phone after each navigation. Nothing reads them yet: the app does
 * not reopen them after a restart.
 */
export function usePersistNav({storageKey = '@NAVIGATION_STATE'}: {storageKey?: StorageKey} = {}) {
  return {
    isNavReady: true,
    initialState: undefined,
    setNavState: (state: unknown) => asyncStorage.setObject(storageKey, state ?? null),
  }
}
