/** A phone has all of its code at hand. */
export function preloadAddressed() {}
