/** A phone has no page to reload. */
export function useUnloadWarning(_hasUnsavedWork: boolean) {}
