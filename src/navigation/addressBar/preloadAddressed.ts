/**
 * In a browser, this starts to download the code of the screen that the URL names. A phone has the
 * code of all screens, so there is nothing to do.
 */
export function preloadAddressed() {}
