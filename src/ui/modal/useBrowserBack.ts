/** A phone's modal hears the back key by itself. */
export function useBrowserBack(_isShown: boolean, _onBack?: () => void) {}
