// Sample data. The server has no fanpages, groups or teams, so every member's dashboard shows
// these.
import {DEFAULT_AVATAR_IMAGE, DEFAULT_BANNER_IMAGE} from '@/core/api/endpoints'
import {CORE_ASSETS} from '@/core/environment'

/**
 * A complete address, since the cards pass it to `Image` as a `uri`.
 */
export const DEFAULT_BANNER = CORE_ASSETS + DEFAULT_BANNER_IMAGE

/**
 * The callback runs once for each entry, so these are three separate objects with equal contents.
 */
const fanpages = Array.from({length: 3}, () => ({
  name: 'Nuvexa',
  posts: '31',
  likes: '120',
  rating: '4.5',
  category: 'Esport',
  avatar: CORE_ASSETS + DEFAULT_AVATAR_IMAGE,
  banner: DEFAULT_BANNER,
}))

/**
 * Both lists are copies that differ only in `is_admin`, which decides between the 'Kunjungi' and
 * 'Kelola' buttons.
 */
export const fanpageLikedDummy = fanpages.map(fanpage => ({...fanpage, is_admin: false}))
export const fanpageManagedDummy = fanpages.map(fanpage => ({...fanpage, is_admin: true}))

/**
 * Two groups share a name, so a name can't serve as a key. The flags vary to show a card with both
 * icons and one with none.
 */
const groups = [
  {name: 'Mabar Malam', notification_on: false, private: true},
  {name: 'Regu Senja', notification_on: true, private: false},
  {name: 'Mabar Malam', notification_on: false, private: true},
].map(group => ({
  ...group,
  image: DEFAULT_BANNER,
  total_member: '5',
  description: 'Teman main bareng sepulang kerja.',
}))

export const groupJoinedDummy = groups.map(group => ({...group, is_admin: false}))
export const groupManagedDummy = groups.map(group => ({...group, is_admin: true}))

/**
 * The name is long enough to show how a card cuts it.
 */
export const teamJoinedDummy = Array.from({length: 2}, () => ({
  name: 'Garuda Senja Esports Nusantara',
  total_member: '5',
  category: 'Legenda Rimba',
  banner: DEFAULT_BANNER,
}))

/**
 * The types follow the samples. `is_admin: false` is inferred as `boolean`, so the managed lists,
 * where it is true, fit the same type.
 */
export type Fanpage = (typeof fanpageLikedDummy)[number]
export type Group = (typeof groupJoinedDummy)[number]
export type Team = (typeof teamJoinedDummy)[number]
