import {agreed, failureMessage, type Answer} from '../api/envelope'
import {showSnackbar} from '../snackbar'

/** Shows the server's message, and returns whether the server has accepted the request. */
export function tellOutcome(answer: Answer) {
  if (!agreed(answer)) showSnackbar(failureMessage(answer))
  else if (answer.message) showSnackbar(answer.message)
  return agreed(answer)
}
