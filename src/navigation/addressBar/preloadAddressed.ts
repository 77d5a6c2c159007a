/** Only a browser downloads the code of its screens. */
export function preloadAddressed() {}
