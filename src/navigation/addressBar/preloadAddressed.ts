/** Does nothing on a phone, which has the code of all screens. Only a browser downloads it. */
export function preloadAddressed() {}
