/**
 * In a browser, starts to download the code of the screen that the URL names. A phone already has
 * the code of all screens.
 */
export function preloadAddressed() {}
