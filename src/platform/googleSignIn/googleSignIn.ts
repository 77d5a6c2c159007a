/*
 * Signs in with Google over HTTP, without the native library.
 */
import type {GoogleSignIn} from './contract'
import {httpGoogleSignIn} from './http'

export const googleSignIn: GoogleSignIn = httpGoogleSignIn
