/*
 * Signs in with Google over HTTP, without the native library.
 */
import type {GoogleSignIn} from './contracts/googleSignIn'
import {httpGoogleSignIn} from './http/googleSignIn'

export const googleSignIn: GoogleSignIn = httpGoogleSignIn
