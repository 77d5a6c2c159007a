// Shown in the badge and NFT pages, since the server has no data for them.
import {DEFAULT_AVATAR_IMAGE, DEFAULT_BANNER_IMAGE} from '@/core/api/endpoints'
import {CORE_ASSETS} from '@/core/environment'
import {images} from '@/ui/theme/images'

const avatar = CORE_ASSETS + DEFAULT_AVATAR_IMAGE
const banner = CORE_ASSETS + DEFAULT_BANNER_IMAGE

export const badges = [{image_url: images.iconBadgePobbo}, {image_url: images.iconBadgePobbo}]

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
