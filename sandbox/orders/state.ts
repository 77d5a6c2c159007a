import {demoAccounts} from '../account/demoAccounts.ts'

const buyerId = demoAccounts.buyer.id

export const createOrdersState = () => ({
  unreviewed: [
    {buyerId, code: 'INV1001', variation: '86 Berlian', brand: 'Legenda Nusantara'},
    {buyerId, code: 'INV1002', variation: 'Tiket Musim', brand: 'Balap Rimba'},
  ],
})
