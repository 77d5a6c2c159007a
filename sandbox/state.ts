import {createAccountsState} from './account/state.ts'
import {createCatalogueState} from './catalogue/state.ts'
import {createHubState} from './hub-people/state.ts'
import {createInboxState} from './notifications/state.ts'
import {createMediaState} from './media/uploads.ts'
import {createOrdersState} from './orders/state.ts'
import {createQuellipState} from './catalogue/quellip/state.ts'

/** Everything that the API remembers, by area. Each sandbox has its own, so keep it quick to make. */
export const createState = () => ({
  accounts: createAccountsState(),
  catalogue: createCatalogueState(),
  hub: createHubState(),
  notifications: createInboxState(),
  media: createMediaState(),
  orders: createOrdersState(),
  quellip: createQuellipState(),
})

export type State = ReturnType<typeof createState>
