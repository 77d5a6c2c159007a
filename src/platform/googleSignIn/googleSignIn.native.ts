/*
 * Picks the native Google sign-in at load, or else HTTP.
 */
import {loadVendor} from '../common/loadVendors'
import type {GoogleSignIn} from './contract'
import {httpGoogleSignIn} from './http'

export const googleSignIn: GoogleSignIn =
  loadVendor.google()?.nativeGoogleSignIn ?? httpGoogleSignIn
