/** A phone is scrolled by the finger on the list itself. */
export function scrollFromAnywhere() {}
