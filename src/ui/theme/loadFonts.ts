/** The phone app contains its fonts. */
export function loadFonts() {}
