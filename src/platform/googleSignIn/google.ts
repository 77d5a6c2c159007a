/*
 * Signs in through Google's native library, which is configured at load, before any method can
 * run. Signing in turns every ending into an outcome, while failures of the other two methods
 * reach their caller.
 */
import {GoogleSignin, isErrorWithCode, statusCodes} from '@react-native-google-signin/google-signin'

import {settings} from '../settings'
import type {GoogleSignIn} from './contract'

// Configured here and not on the sign-in page, since logging out needs this too.
GoogleSignin.configure({
  webClientId: settings.googleClientId,
  offlineAccess: true,
  forceCodeForRefreshToken: true,
  accountName: '',
})

export const nativeGoogleSignIn: GoogleSignIn = {
  async signIn() {
    try {
      // Rejects if the Play services are missing or outdated. Being inside the `try`, that becomes
      // "failed" and no account picker opens.
      await GoogleSignin.hasPlayServices()
      const answer = await GoogleSignin.signIn()
      if (answer.type !== 'success') return {outcome: 'cancelled'}
      const {serverAuthCode, user} = answer.data
      return {
        outcome: 'signedIn',
        account: {serverAuthCode: serverAuthCode ?? '', email: user.email, name: user.name ?? ''},
      }
    } catch (error) {
      const isInProgress = isErrorWithCode(error) && error.code === statusCodes.IN_PROGRESS
      return {outcome: isInProgress ? 'inProgress' : 'failed'}
    }
  },
  async revokeAccess() {
    await GoogleSignin.revokeAccess()
  },
  async signOut() {
    await GoogleSignin.signOut()
  },
}
