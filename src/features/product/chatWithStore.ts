import {aProfileData, sIsMember} from '@/core/member/cells'
import {pushRoute, signInFirst} from '@/core/navigation/openRoute'
import {readCell} from '@/core/state/cells'

/** Opens the chat with a store's owner. A guest signs in first. */
export function chatWithStore(ownerId: string) {
  const params = {
    memberid: readCell(aProfileData)?.member_id ?? '',
    receiverid: ownerId,
    type: 'member',
    lastMessage: 'member',
  }
  if (readCell(sIsMember)) pushRoute('ChatDetail', params)
  else signInFirst({stack: 'MarketplaceStack', screen: 'ChatDetail', params})
}
