import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'

/** While true, the member's own feed shows the welcome card when it is empty. */
export const aWelcomeHubPlaceholder = memberCell('aWelcomeHubPlaceholder', false)

/** Turns off the welcome card. Call it when the member sees or writes a first post. */
export function endWelcome() {
  if (!readCell(aWelcomeHubPlaceholder)) return
  writeCell(aWelcomeHubPlaceholder, false)
  asyncStorage.set('WELCOME_HUB', 'false')
}
