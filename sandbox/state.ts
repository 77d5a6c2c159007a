/*
 * Builds the memory that the API's handlers work on. `createAreas` makes one fresh object with a
 * part for each area, and `createState` passes it through the seed functions, which fill it in
 * place. The `State` type follows from `createAreas`, so the data and its type can't drift apart.
 */
import {createAccountState} from './account/state.ts'
import type {Ledger} from './balance/ledger.ts'
import type {Withdrawal} from './balance/withdrawals/book.ts'
import {seedTopUps} from './balance/top-ups/seed.ts'
import type {TopUp} from './balance/top-ups/topUps.ts'
import {createCartState} from './cart/state.ts'
import {createCatalogueState} from './catalogue/state.ts'
import {seedChat} from './chat/seed.ts'
import {createChatState} from './chat/state.ts'
import {createOtherSide} from './frame/otherSide.ts'
import {seedFeed} from './hub-feed/seed/seedFeed.ts'
import {createHubFeedState} from './hub-feed/model.ts'
import {seedPeople} from './hub-people/seed.ts'
import {createHubPeopleState} from './hub-people/state.ts'
import {createNotificationsState} from './notifications/state.ts'
import {createMediaState} from './media/uploads.ts'
import {seedTrade} from './orders/seed/seedTrade.ts'
import {createOrdersState} from './orders/state.ts'
import type {Bill} from './payment/bills.ts'
import {createProductState} from './product/state.ts'
import {createQuellipState} from './catalogue/quellip/state.ts'
import {createLabelsState} from './seller-store/labels/standing.ts'
import {createRegistrationsState} from './seller-store/registration/state.ts'
import {createPush} from './services/push.ts'

/**
 * A new area is added here, and `State` then includes it without further work. It must be a
 * function, not a constant: separate calls give separate arrays, so one test's ledger lines can't
 * turn up in another's. The casts on the empty arrays give them an element type, which `[]` alone
 * would not.
 */
const createAreas = () => ({
  account: createAccountState(),
  bills: [] as Bill[],
  cart: createCartState(),
  catalogue: createCatalogueState(),
  chat: createChatState(),
  hubFeed: createHubFeedState(),
  hubPeople: createHubPeopleState(),
  labels: createLabelsState(),
  ledger: [] as Ledger,
  notifications: createNotificationsState(),
  media: createMediaState(),
  orders: createOrdersState(),
  otherSide: createOtherSide(),
  product: createProductState(),
  push: createPush(),
  quellip: createQuellipState(),
  registrations: createRegistrationsState(),
  withdrawals: [] as Withdrawal[],
  topUps: [] as TopUp[],
})

export type State = ReturnType<typeof createAreas>

/**
 * Everything that the API remembers, by area. Each test creates its own, so this must stay fast.
 */
export function createState(): State {
  // The seeds share this one object and run one after another, so a later seed sees what the
  // earlier ones have written. Their results are not used.
  const state = createAreas()
  seedTopUps(state)
  seedTrade(state)
  seedChat(state)
  seedPeople(state)
  seedFeed(state)
  return state
}
