export type GoogleAccount = {
  /** The app's server signs the member in with this code. "" if Google gave none. */
  serverAuthCode: string
  email: string
  name: string
}

export type GoogleSignInResult =
  {outcome: 'signedIn'; account: GoogleAccount} | {outcome: 'cancelled' | 'inProgress' | 'failed'}

export type GoogleSignIn = {
  /** Checks the Play services, then lets the user pick an account. Never rejects. */
  signIn(): Promise<GoogleSignInResult>
  revokeAccess(): Promise<void>
  signOut(): Promise<void>
}
