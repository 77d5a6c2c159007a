export type BackKeyBarProps = {onPress: () => void}

/** A back button above a web page that fills the screen. A phone draws none: it has a back key. */
export const BackKeyBar = (_props: BackKeyBarProps) => null
