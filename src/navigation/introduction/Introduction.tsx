/*
 * Shows the slides and, when they are finished or skipped, resets the root to the stack that
 * `ownStack` names.
 */
import {ownStack, resetRoot} from '@/core/navigation/openRoute'
import {asyncStorage} from '@/core/storage/asyncStorage'
import {Screen} from '@/ui/layout/Screen'

import {IntroductionSlider} from './IntroductionSlider'

/** The slides at the app's first start. */
export function Introduction() {
  return (
    <Screen>
      <IntroductionSlider onFinished={enterTheApp} />
    </Screen>
  )
}

function enterTheApp() {
  // Read once, so that the check, the stored value and the opened stack agree.
  const stack = ownStack()
  if (stack === 'BeforeAuthStack') asyncStorage.set('INTRODUCTION', stack)
  resetRoot(stack)
}
