import type {Services} from '../services/createServices.ts'

// These must equal the keys in `.env.example`.
export const PAYMENT_KEY = 'sandboxsandboxsandboxsandbox0000'
export const HAND_OFF_KEY = '0000000000000000000000000000000000000abc'

const KEY_DOCUMENTS = ['production', 'beta', 'staging', 'development'].map(env => `token/${env}`)

export const keyDocuments = () =>
  Object.fromEntries(KEY_DOCUMENTS.map(path => [path, {token: PAYMENT_KEY}]))

/** The SHA-256 of the pieces, joined by "-". */
export async function digestOf(...pieces: (string | number)[]) {
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(pieces.join('-')))
  return Array.from(new Uint8Array(digest), byte => byte.toString(16).padStart(2, '0')).join('')
}

/**
 * Whether `token` is a valid signature of the pieces. The app signs with the key from its build, or
 * with the newer key that it has read from the cloud document "token/<environment>".
 */
export async function isSigned(services: Services, token: string, pieces: (string | number)[]) {
  const published = KEY_DOCUMENTS.map(path => services.documents.get(path)?.token)
  const keys = new Set([PAYMENT_KEY, ...published])
  for (const key of keys) {
    if (typeof key !== 'string' || key === '') continue
    if (token === (await digestOf('mobile', key, ...pieces))) return true
  }
  return false
}
