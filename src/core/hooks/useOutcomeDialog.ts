import {NavigationContext} from '@react-navigation/native'
import {use, useState} from 'react'

import {showSnackbar, SNACKBAR_LONG_MS} from '../snackbar'

/** Keeps the outcome of a write for a dialog on the screen that started the write. */
export function useOutcomeDialog<Outcome>(wordsOf: (outcome: Outcome) => string) {
  const navigation = use(NavigationContext)
  const [outcome, setOutcome] = useState<Outcome>()

  function tell(reached: Outcome) {
    setOutcome(reached)
    // The dialog can't be seen from another screen, so a snackbar tells the outcome too.
    if (navigation?.isFocused() === false) showSnackbar(wordsOf(reached), SNACKBAR_LONG_MS)
  }

  return {outcome, tell, close: () => setOutcome(undefined)}
}
