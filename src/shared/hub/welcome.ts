import {memberCell, readCell, writeCell} from '@/core/state/cells'
import {asyncStorage} from '@/core/storage/asyncStorage'

/** True while the member is new to the hub. An empty feed then shows the welcome card. */
export const aWelcomeHubPlaceholder = memberCell('aWelcomeHubPlaceholder', false)

/** Turns off the welcome card. Call it when the member sees or writes a first post. */
export function endWelcome() {
  if (!readCell(aWelcomeHubPlaceholder)) return
  writeCell(aWelcomeHubPlaceholder, false)
  asyncStorage.set('WELCOME_HUB', 'false')
}
