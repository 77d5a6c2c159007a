import {agreed, failureMessage, type Answer} from '../api/envelope'
import {showSnackbar} from '../snackbar'

/** The usual end of an exclusive task: says what the server said, and whether that was a yes. */
export function tellOutcome(answer: Answer) {
  if (!agreed(answer)) showSnackbar(failureMessage(answer))
  else if (answer.message) showSnackbar(answer.message)
  return agreed(answer)
}
