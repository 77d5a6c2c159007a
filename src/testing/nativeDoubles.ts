// Doubles for the native modules that have no JavaScript form under Jest.
export {}
