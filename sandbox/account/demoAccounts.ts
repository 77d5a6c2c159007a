import type {Member} from './member.ts'

export type DemoAccount = Pick<
  Member,
  'id' | 'memberCode' | 'name' | 'email' | 'password' | 'pin'
> & {
  /**
   * The token of a session that is open from the start, so that a test can begin with this member
   * signed in.
   */
  token: string
}

/** The password of every member that the sandbox starts with. */
export const password = 'rahasia123'

export const demoAccounts = {
  /** Has a PIN, a balance, orders to review and unread notifications. */
  buyer: {
    id: '7',
    memberCode: 'M7',
    name: 'Budi Santoso',
    email: 'budi@contoh.test',
    password,
    pin: '123456',
    token: 'demo-token-buyer',
  },
  /** Has a PIN and a store. */
  seller: {
    id: '8',
    memberCode: 'M8',
    name: 'Sari Wulandari',
    email: 'sari@contoh.test',
    password,
    pin: '654321',
    token: 'demo-token-seller',
  },
  /** Has no PIN, no store and no money, and has not been through the hub's onboarding. */
  newcomer: {
    id: '9',
    memberCode: 'M9',
    name: 'Dimas Pratama',
    email: 'dimas@contoh.test',
    password,
    token: 'demo-token-newcomer',
  },
} satisfies Record<string, DemoAccount>

export type DemoRole = keyof typeof demoAccounts

/** The answer to a sign-in. The app stores it under the key CUSTOMER. */
export const signInRecord = (
  account: Pick<DemoAccount, 'id' | 'memberCode' | 'name' | 'email' | 'token'>,
) => ({
  id: account.id,
  member_code: account.memberCode,
  name: account.name,
  email: account.email,
  token: account.token,
})
