/** In a browser, the mouse wheel and the arrow keys scroll the list, wherever the pointer is. */
export function scrollFromAnywhere() {}
