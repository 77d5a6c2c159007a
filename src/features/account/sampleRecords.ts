// What the badge, fanpage, group, team and NFT views show while the server has no data for them.
import {DEFAULT_AVATAR_IMAGE, DEFAULT_BANNER_IMAGE} from '@/core/api/endpoints'
import {CORE_ASSETS} from '@/core/environment'
import {images} from '@/ui/theme/images'

const avatar = CORE_ASSETS + DEFAULT_AVATAR_IMAGE
const banner = CORE_ASSETS + DEFAULT_BANNER_IMAGE

export const badges = [{image_url: images.iconBadgePobbo}, {image_url: images.iconBadgePobbo}]

const fanpages = [
  {name: 'Kabar Arena', posts: '128', likes: '2.400', rating: '4.5', category: 'Berita Game'},
  {name: 'Markas Petualang', posts: '86', likes: '1.150', rating: '4.8', category: 'Komunitas'},
  {name: 'Pojok Strategi', posts: '42', likes: '730', rating: '4.2', category: 'Tips & Trik'},
].map(fanpage => ({...fanpage, avatar, banner}))

export const fanpageLikedDummy = fanpages.map(fanpage => ({...fanpage, is_admin: false}))
export const fanpageManagedDummy = fanpages.map(fanpage => ({...fanpage, is_admin: true}))

const groups = [
  {
    name: 'Mabar Malam',
    total_member: '320',
    description: 'Teman main bareng sepulang kerja.',
    private: true,
  },
  {
    name: 'Pemburu Item Langka',
    total_member: '1.280',
    description: 'Berbagi kabar item langka dan cara mendapatkannya.',
    private: false,
  },
  {
    name: 'Latihan Turnamen',
    total_member: '64',
    description: 'Jadwal latihan dan bahas strategi.',
    private: true,
  },
].map(group => ({...group, image: banner, notification_on: !group.private}))

export const groupJoinedDummy = groups.map(group => ({...group, is_admin: false}))
export const groupManagedDummy = groups.map(group => ({...group, is_admin: true}))

export const teamJoinedDummy = [
  {name: 'Garuda Senja', total_member: '5', category: 'Legenda Rimba', banner},
  {name: 'Badai Timur', total_member: '4', category: 'Zona Tempur', banner},
]

export const NFTDummy = Array.from({length: 6}, () => ({
  banner,
  type_icon: avatar,
  name: 'Item Name Here',
  price: '20.000',
  collection_name: 'Collection Name Here',
  category_image: avatar,
  category_name: 'Legenda Rimba',
  category_badge: avatar,
}))
