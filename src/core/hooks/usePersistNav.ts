import {asyncStorage, type StorageKey} from '../storage/asyncStorage'

/** Saves the open screens after each navigation. Nothing reads them yet. */
export function usePersistNav({storageKey = '@NAVIGATION_STATE'}: {storageKey?: StorageKey} = {}) {
  return {
    isNavReady: true,
    initialState: undefined,
    setNavState: (state: unknown) => asyncStorage.setObject(storageKey, state ?? null),
  }
}
