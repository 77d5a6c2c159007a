/*
 * Holds the chosen NFT type and contract outside the pages, so several components can share them.
 */
import {memberCell} from '@/core/state/cells'

export const aNFTType = memberCell('aNFTTypes', 'Collected')
export const aSelectedContractNFT = memberCell<'Single Contract' | 'Multiple Contract'>(
  'aSelectedContract',
  'Single Contract',
)
