import {useCellValue} from '@/core/state/useCell'

import {NFTActivityList} from './NFTActivityList'
import {NFTAssetGrid} from './NFTAssetGrid'
import {aNFTType} from './state'

const GRID_TYPES = ['Collected', 'Created', 'Favorited']

/** A member's assets or their activity, by the type that was chosen last on any NFT page. */
export function OthersNFT() {
  return GRID_TYPES.includes(useCellValue(aNFTType)) ? <NFTAssetGrid /> : <NFTActivityList />
}
