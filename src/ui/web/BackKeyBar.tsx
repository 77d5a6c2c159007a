export type BackKeyBarProps = {onPress: () => void}

/** Stands in for the back key above a web page that fills the screen. A phone has the key itself. */
export const BackKeyBar = (_props: BackKeyBarProps) => null
