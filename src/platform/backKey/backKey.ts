import type {BackKey} from './contract'

/** A page has no back key of its own, and may not close its tab. */
export const backKey: BackKey = {subscribe: () => () => {}, exitApp() {}}
