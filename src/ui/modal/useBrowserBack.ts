/** Only browsers need this: on a phone, a modal gets the back key by itself. */
export function useBrowserBack(_isShown: boolean, _onBack?: () => void) {}
