/** Only browsers have to load the fonts: the phone app contains them. */
export function loadFonts() {}
