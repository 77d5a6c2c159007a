import {agreed, failureMessage, outcomeOf, type Answer} from '@/core/api/envelope'
import {showSnackbar, SNACKBAR_LONG_MS} from '@/core/snackbar'
import {asyncStorage} from '@/core/storage/asyncStorage'
import type {TaskStore} from '@/core/tasks/runTask'
import {tellOutcome} from '@/core/tasks/tellOutcome'

/** Stored while the server has not answered a change. If the answer is lost, the key stays. */
const UNANSWERED = {
  PIN: 'UNANSWERED_PIN_CHANGE',
  password: 'UNANSWERED_PASSWORD_CHANGE',
} as const

/**
 * Sends a new PIN or password, and tells the member the outcome. After a lost answer, the server may
 * refuse the old one because the new one is already in force. Every refusal says so, until a change
 * succeeds or `resetPinTask` has a new PIN sent by e-mail.
 */
export async function changeSecret(
  secret: keyof typeof UNANSWERED,
  {hasMemberLeft}: TaskStore,
  sendChange: () => Promise<Answer>,
) {
  const key = UNANSWERED[secret]
  const mayHaveChanged = (await asyncStorage.get(key)) !== null
  asyncStorage.set(key, 'true')
  const answer = await sendChange()
  if (hasMemberLeft()) return

  if (outcomeOf(answer) === 'unknown') {
    const unknown = `Perubahan ${secret} belum dapat dipastikan. Jika ${secret} lama ditolak, ${secret} barumu sudah berlaku.`
    return showSnackbar(unknown, SNACKBAR_LONG_MS)
  }
  if (mayHaveChanged && !agreed(answer)) {
    const advice = `Mungkin ${secret} dari perubahan sebelumnya sudah berlaku. Coba isikan ${secret} itu sebagai ${secret} saat ini.`
    return showSnackbar(`${failureMessage(answer)}\n${advice}`, SNACKBAR_LONG_MS)
  }
  asyncStorage.remove(key)
  return tellOutcome(answer)
}
