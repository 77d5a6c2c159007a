import {callService} from '../common/http/request'
import {isRecord, parseRecord, textOf} from '../common/json'
import type {GoogleSignIn} from './contract'

export const httpGoogleSignIn: GoogleSignIn = {
  async signIn() {
    const answer = await callService('POST', '/google/sign-in', {}).then(parseRecord, () => null)
    if (!answer || !isRecord(answer.user)) return {outcome: 'failed'}
    return {
      outcome: 'signedIn',
      account: {
        serverAuthCode: textOf(answer.serverAuthCode) ?? '',
        email: textOf(answer.user.email) ?? '',
        name: textOf(answer.user.name) ?? '',
      },
    }
  },
  // The request above starts no Google session on the device, so there is none to end.
  revokeAccess: async () => {},
  signOut: async () => {},
}
