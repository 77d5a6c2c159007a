import {NavigationContext} from '@react-navigation/native'
import {use, useState} from 'react'

import {showSnackbar} from '../snackbar'

/**
 * What a write came to, for a dialog of the screen that began it. Whoever is elsewhere by then is told
 * in a snackbar, and finds the dialog on coming back to that screen.
 */
export function useOutcomeDialog<Outcome>(wordsOf: (outcome: Outcome) => string) {
  const navigation = use(NavigationContext)
  const [outcome, setOutcome] = useState<Outcome>()

  function tell(reached: Outcome) {
    setOutcome(reached)
    if (navigation?.isFocused() === false) showSnackbar(wordsOf(reached))
  }

  return {outcome, tell, close: () => setOutcome(undefined)}
}
