/*
 * Picks Google sign-in once, at load: the native library's, or HTTP.
 */
import type {GoogleSignIn} from './contracts/googleSignIn'
import {httpGoogleSignIn} from './http/googleSignIn'
import {loadVendor} from './vendors/load'

export const googleSignIn: GoogleSignIn =
  loadVendor.google()?.nativeGoogleSignIn ?? httpGoogleSignIn
