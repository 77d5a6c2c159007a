import {agreed, failureMessage, type Answer} from '../api/envelope'
import {showSnackbar} from '../snackbar'

/**
 * The usual end of an exclusive task: shows the server's message, and returns whether the server
 * agreed.
 */
export function tellOutcome(answer: Answer) {
  if (!agreed(answer)) showSnackbar(failureMessage(answer))
  else if (answer.message) showSnackbar(answer.message)
  return agreed(answer)
}
