import {useCellValue} from '@/core/state/useCell'

import {NFTActivityList} from './NFTActivityList'
import {NFTAssetGrid} from './NFTAssetGrid'
import {aNFTType} from './state'

const GRID_TYPES = ['Collected', 'Created', 'Favorited']

/**
 * A member's assets or their activity, depending on the type. All NFT pages share the chosen type.
 */
export function OthersNFT() {
  return GRID_TYPES.includes(useCellValue(aNFTType)) ? <NFTAssetGrid /> : <NFTActivityList />
}
