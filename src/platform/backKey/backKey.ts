import type {BackKey} from './contract'

/** A browser page has no back key of its own, and may not close its tab. */
export const backKey: BackKey = {subscribe: () => () => {}, exitApp() {}}
