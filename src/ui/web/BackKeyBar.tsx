export type BackKeyBarProps = {onPress: () => void}

/** In browsers only, draws a back button above a web page. */
export const BackKeyBar = (_props: BackKeyBarProps) => null
