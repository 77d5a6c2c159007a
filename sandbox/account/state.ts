import {storeOwners} from '../catalogue/seed/stores.ts'
import {demoAccounts, type DemoAccount} from './demoAccounts.ts'
import {createMember, type Member} from './member.ts'

export function createAccountState() {
  const sessions = new Map<string, Member>()

  function signedIn({token, ...account}: DemoAccount, details: Partial<Member>) {
    const member = createMember({...account, ...details})
    sessions.set(token, member)
    return member
  }

  const buyer = signedIn(demoAccounts.buyer, {
    hadOnboarding: true,
    username: 'budi.santoso',
    phone: '6281200000007',
    gender: 'Pria',
    bio: 'Main tiap malam, top up tiap gajian.',
    birthDate: '12-04-1998',
    photo: '/uploads/avatars/budi.svg',
    cover: '/uploads/scenes/budi.svg',
    city: 'Jakarta Selatan',
    wallet: {
      balance: 1_250_000,
      points: 3_400,
      pendingWithdrawal: 0,
      finishedOrders: 12,
      totalSpent: 2_875_000,
    },
  })
  const seller = signedIn(demoAccounts.seller, {
    hadOnboarding: true,
    isVerified: true,
    username: 'sari.wulandari',
    phone: '6281200000008',
    gender: 'Wanita',
    bio: 'Pemilik Sari Game Store. Proses cepat, amanah.',
    birthDate: '30-09-1995',
    photo: '/uploads/avatars/sari.svg',
    cover: '/uploads/scenes/sari.svg',
    city: 'Bandung',
    wallet: {
      balance: 480_000,
      points: 900,
      pendingWithdrawal: 150_000,
      finishedOrders: 3,
      totalSpent: 420_000,
    },
  })
  const newcomer = signedIn(demoAccounts.newcomer, {phone: '6281200000009'})

  return {
    members: [buyer, seller, newcomer, ...storeOwners.map(createMember)],
    sessions,
    /** By code: what opening a link from an e-mail does, and what its page then says. */
    mailLinks: new Map<string, () => string>(),
  }
}
