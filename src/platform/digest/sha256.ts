import type {Sha256} from './contract'
import {computeSha256} from './computeSha256'

/** Not `crypto.subtle`, which a browser withholds from a page served without HTTPS. */
export const sha256: Sha256 = async text => computeSha256(text)
