// The server knows no fanpages, groups or teams: every member's dashboard shows these.
import {DEFAULT_AVATAR_IMAGE, DEFAULT_BANNER_IMAGE} from '@/core/api/endpoints'
import {CORE_ASSETS} from '@/core/environment'

export const DEFAULT_BANNER = CORE_ASSETS + DEFAULT_BANNER_IMAGE

const fanpage = (name: string, category: string, posts: string, likes: string, rating: string) => ({
  name,
  category,
  posts,
  likes,
  rating,
  avatar: CORE_ASSETS + DEFAULT_AVATAR_IMAGE,
  banner: DEFAULT_BANNER,
})

export const fanpageLikedDummy = [
  fanpage('Kabar Mobara', 'Berita', '212', '4830', '4.8'),
  fanpage('Komik Warung Juara', 'Komunitas', '64', '1275', '4.6'),
  fanpage('Garuda Senja', 'Esport', '138', '9120', '4.9'),
].map(row => ({...row, is_admin: false}))

export const fanpageManagedDummy = [
  fanpage('Nuvexa Bandung', 'Komunitas', '31', '120', '4.5'),
  fanpage('Tips Naga Langit', 'Panduan', '47', '386', '4.7'),
  fanpage('Piala Kampung', 'Esport', '19', '94', '4.3'),
].map(row => ({...row, is_admin: true}))

const privateGroup = {image: DEFAULT_BANNER, notification_on: false, private: true}
const publicGroup = {image: DEFAULT_BANNER, notification_on: true, private: false}

export const groupJoinedDummy = [
  {
    ...privateGroup,
    name: 'Mabar Malam',
    total_member: '24',
    description: 'Teman main bareng sepulang kerja.',
  },
  {
    ...publicGroup,
    name: 'Regu Senja',
    total_member: '156',
    description: 'Cari regu untuk naik peringkat.',
  },
  {
    ...privateGroup,
    name: 'Alumni Liga Kampus',
    total_member: '38',
    description: 'Kumpul lagi setelah turnamen usai.',
  },
].map(row => ({...row, is_admin: false}))

export const groupManagedDummy = [
  {
    ...privateGroup,
    name: 'Admin Piala Kampung',
    total_member: '5',
    description: 'Jadwal, wasit, dan hadiah.',
  },
  {
    ...publicGroup,
    name: 'Belajar Naga Langit',
    total_member: '412',
    description: 'Tanya jawab untuk pemain baru.',
  },
  {
    ...privateGroup,
    name: 'Mabar Subuh',
    total_member: '11',
    description: 'Main sebentar sebelum hari mulai.',
  },
].map(row => ({...row, is_admin: true}))

export const teamJoinedDummy = [
  {name: 'Garuda Senja', total_member: '5', category: 'Mobara Arena', banner: DEFAULT_BANNER},
  {name: 'Rimba Muda', total_member: '4', category: 'Rimba Royale', banner: DEFAULT_BANNER},
]

export type Fanpage = (typeof fanpageLikedDummy)[number]
export type Group = (typeof groupJoinedDummy)[number]
export type Team = (typeof teamJoinedDummy)[number]
