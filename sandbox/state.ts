import {createAccountsState} from './accounts/state.ts'
import {createCatalogueState} from './catalogue/state.ts'
import {createHubState} from './hub/state.ts'
import {createInboxState} from './inbox/state.ts'
import {createMediaState} from './media/uploads.ts'
import {createOrdersState} from './orders/state.ts'
import {createQuellipState} from './quellip/state.ts'

/** Everything that the API remembers, by area. Each sandbox has its own, so keep it quick to make. */
export const createState = () => ({
  accounts: createAccountsState(),
  catalogue: createCatalogueState(),
  hub: createHubState(),
  inbox: createInboxState(),
  media: createMediaState(),
  orders: createOrdersState(),
  quellip: createQuellipState(),
})

export type State = ReturnType<typeof createState>
