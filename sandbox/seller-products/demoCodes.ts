import {demoAccounts} from '../account/demoAccounts.ts'
import {products} from '../catalogue/seed/products.ts'
import {stores} from '../catalogue/seed/stores.ts'

const store = stores.find(({ownerId}) => ownerId === demoAccounts.seller.id)
const instant = products.find(one => one.storeId === store?.id && one.isInstant && one.stock > 0)
if (!instant) throw new Error('The demo seller has no Instant product')

/** A variation of the demo seller's that has codes in stock. */
export const sellersInstantId = instant.id
