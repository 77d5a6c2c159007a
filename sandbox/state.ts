import {createAccountsState} from './accounts/state.ts'

/** Everything that the API remembers, by area. Each sandbox has its own, so keep it quick to make. */
export const createState = () => ({
  accounts: createAccountsState(),
})

export type State = ReturnType<typeof createState>
