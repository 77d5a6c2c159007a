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
  country: string
  city: string
  /** "DD-MM-YYYY" */
  birthDate: string
  /** Paths on this server. `addressOf` turns them into URLs. */
  photo: string
  cover: string
  /** "Januari 2024" */
  joined: string
  pushToken?: string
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
  country: 'Indonesia',
  city: '',
  birthDate: '',
  photo: '/assets/img/user-pp.png',
  cover: '/assets/img/user-banner.png',
  joined: 'Januari 2024',
  ...details,
})
