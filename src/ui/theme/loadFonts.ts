/** Makes the font faces available. A phone has them built in, so there is nothing to do. */
export function loadFonts() {}
