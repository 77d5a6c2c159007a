import type {PickedFile} from '@/platform/mediaPicker/contract'

import {cell, derived, memberCell} from '../state/cells'
import type {
  Customer,
  DashboardData,
  HubMemberProfile,
  OwnStoreProfile,
  Profile,
  ProfileForm,
  UnreviewedTransaction,
  UserType,
} from './types'

export const aUserType = memberCell<UserType>('userType', {type: 'guest', token: ''})
export const sToken = derived(get => get(aUserType).token)
export const sIsMember = derived(get => get(aUserType).type === 'user')

export const aCustomer = memberCell<Customer | null>('customer', null)
/** Already true while a sign-in loads the profile. `sIsMember` becomes true after that. */
export const sIsSignedIn = derived(get => get(sIsMember) || get(aCustomer) !== null)
export const aProfileData = memberCell<Profile | null>('profileDataAtom', null)
/** The id of the member's documents in Firestore; "" for a guest. */
export const sMemberCode = derived(get => get(aCustomer)?.member_code ?? '')
/** Taken from the sign-in record until the profile has loaded; "" for a guest. */
export const sMemberId = derived(get => get(aProfileData)?.member_id || get(aCustomer)?.id || '')
export const aDashboardData = memberCell<DashboardData | null>('dashboardDataAtom', null)
export const aStoreProfileByToken = memberCell<OwnStoreProfile | null>('storeProfileByToken', null)
export const aMemberDashboardProfileTimelineByToken = memberCell<HubMemberProfile | null>(
  'memberDashboardProfileTimelineByToken',
  null,
)
export const aListReview = memberCell<UnreviewedTransaction[] | null>('aReviewList', null)

export const aSelectedAvatar = memberCell<PickedFile[]>('selectedAvatar', [])
export const formProfileData = memberCell<ProfileForm | null>('formProfileData', null)

// The cells below belong to the phone, whoever is signed in.
/** The server has ended the last session, and nobody has signed in since. */
export const aWasRefused = cell('wasSessionRefused', false)
export const aLanguage = cell<'ID' | 'EN'>('aLanguage', 'ID')
