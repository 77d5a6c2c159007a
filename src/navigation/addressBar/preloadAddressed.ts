/** Does nothing on a phone, which already has the code of all screens. */
export function preloadAddressed() {}
