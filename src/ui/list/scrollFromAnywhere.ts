/**
 * Does nothing on a phone. In a browser, it lets the mouse wheel and the arrow keys scroll the list
 * even when the pointer is not over it.
 */
export function scrollFromAnywhere() {}
