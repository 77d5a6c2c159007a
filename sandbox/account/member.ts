export type Member = {
  id: string
  memberCode: string
  name: string
  email: string
  password: string
  pin?: string
  /** False from registration until the link in the e-mail is opened. */
  isActivated: boolean
  isVerified: boolean
  hadOnboarding: boolean
  username: string
  phone: string
  gender: string
  address: string
  bio: string
  city: string
  /** "DD-MM-YYYY" */
  birthDate: string
  /** Paths in the sandbox; `addressOf` makes them whole. */
  photo: string
  cover: string
  pushToken?: string
  wallet: Wallet
}

export type Wallet = {
  balance: number
  points: number
  pendingWithdrawal: number
  finishedOrders: number
  totalSpent: number
}

type Essentials = Pick<Member, 'id' | 'name' | 'email' | 'password'>

export const createMember = (details: Essentials & Partial<Member>): Member => ({
  memberCode: `M${details.id}`,
  isActivated: true,
  isVerified: false,
  hadOnboarding: false,
  username: `gamer${details.id}`,
  phone: '',
  gender: '',
  address: '',
  bio: '',
  city: '',
  birthDate: '',
  photo: '/assets/img/user-pp.png',
  cover: '/assets/img/user-banner.png',
  wallet: {balance: 0, points: 0, pendingWithdrawal: 0, finishedOrders: 0, totalSpent: 0},
  ...details,
})
