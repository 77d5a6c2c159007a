import {useCellValue} from '@/core/state/useCell'

import {NFTActivityList} from './NFTActivityList'
import {NFTAssetGrid} from './NFTAssetGrid'
import {aNFTType} from './state'

const GRID_TYPES = ['Collected', 'Created', 'Favorited']

/**
 * A member's assets or, for types such as "Sales", the activity around them. All NFT pages share
 * the chosen type.
 */
export function OthersNFT() {
  return GRID_TYPES.includes(useCellValue(aNFTType)) ? <NFTAssetGrid /> : <NFTActivityList />
}
