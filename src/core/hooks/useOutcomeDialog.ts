import {NavigationContext} from '@react-navigation/native'
import {use, useState} from 'react'

import {showSnackbar} from '../snackbar'

/**
 * Keeps the outcome of a write for a dialog on the screen that started it. If the member is on
 * another screen when the outcome comes, a snackbar shows it there, and the dialog appears when
 * they come back.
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
