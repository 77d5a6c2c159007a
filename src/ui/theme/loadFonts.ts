/** Does nothing on a phone, where the app contains its fonts. The web version downloads them. */
export function loadFonts() {}
