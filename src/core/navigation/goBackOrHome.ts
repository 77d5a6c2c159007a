import {asyncStorage} from '../storage/asyncStorage'
import {resetRoot} from './openRoute'

type Navigation = {canGoBack: () => boolean; goBack: () => void}

/** Leaves a screen. One that a link opened may have nothing below it: then the home is shown. */
export async function goBackOrHome(navigation: Navigation | undefined) {
  if (navigation?.canGoBack()) return navigation.goBack()

  const token = await asyncStorage.get('TOKEN')
  resetRoot(token ? 'AfterAuthStack' : 'BeforeAuthStack')
}
