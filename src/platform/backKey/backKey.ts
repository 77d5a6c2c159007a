import type {BackKey} from './contract'

/** Does nothing in a browser: a page gets no back key there, and can't close its own tab. */
export const backKey: BackKey = {subscribe: () => () => {}, exitApp() {}}
