/** Does nothing on a phone, which has no page to reload. */
export function useUnloadWarning(_hasUnsavedWork: boolean) {}
