import {storeOwners} from '../catalogue/seed/stores.ts'
import type {State} from '../state.ts'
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
  })
  const newcomer = signedIn(demoAccounts.newcomer, {phone: '6281200000009'})

  return {
    members: [buyer, seller, newcomer, ...storeOwners.map(createMember)],
    sessions,
    /**
     * What happens when the link in an e-mail is opened, by the code in that link. The function
     * returns the text of the page that the member then sees.
     */
    mailLinks: new Map<string, () => string>(),
  }
}

/**
 * Whether a person may be using this account: the demo seller's, or one that has signed in on a
 * device. The sandbox never acts for such a member.
 */
export const isRealPerson = ({id, pushToken}: Member) =>
  id === demoAccounts.seller.id || pushToken !== undefined

export function memberWithId(state: State, id: string): Member {
  const member = state.account.members.find(each => each.id === id)
  if (!member) throw new Error(`No member has the id "${id}"`)
  return member
}
