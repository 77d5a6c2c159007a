/** Only browsers need this: a phone has no focused button. */
export function useFocusReturn(_isShown: boolean) {}
