/**
 * Does nothing on a phone. In a browser, the mouse wheel and keys such as Page Down scroll the list
 * from anywhere on the page.
 */
export function scrollFromAnywhere() {}
