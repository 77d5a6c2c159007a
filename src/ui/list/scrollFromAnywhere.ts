/** Only browsers need this: a phone's list is scrolled by the finger on it. */
export function scrollFromAnywhere() {}
