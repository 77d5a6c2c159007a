import {createAccountState} from './account/state.ts'
import {createCatalogueState} from './catalogue/state.ts'
import {createHubPeopleState} from './hub-people/state.ts'
import {createNotificationsState} from './notifications/state.ts'
import {createMediaState} from './media/uploads.ts'
import {createOrdersState} from './orders/state.ts'
import {createProductState} from './product/state.ts'
import {createQuellipState} from './catalogue/quellip/state.ts'

/** Everything that the API remembers, by area. Each sandbox has its own, so keep it quick to make. */
export const createState = () => ({
  account: createAccountState(),
  catalogue: createCatalogueState(),
  hubPeople: createHubPeopleState(),
  notifications: createNotificationsState(),
  media: createMediaState(),
  orders: createOrdersState(),
  product: createProductState(),
  quellip: createQuellipState(),
})

export type State = ReturnType<typeof createState>
