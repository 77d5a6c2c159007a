import {createCipheriv, createDecipheriv, createHash, randomBytes, randomUUID} from 'node:crypto'

const IV_BYTES = 12
const TAG_BYTES = 16

const keyOf = (bytes: Buffer) => ({
  bytes,
  encoded: async (encoding: BufferEncoding) => bytes.toString(encoding),
})
const sealedOf = (bytes: Buffer) => ({
  bytes,
  combined: async (encoding: BufferEncoding) => bytes.toString(encoding),
})

/** Real ciphers and digests, from Node in place of Android. */
export const cryptoDouble = {
  randomUUID,
  CryptoDigestAlgorithm: {SHA256: 'SHA-256'},
  digestStringAsync: async (algorithm: string, text: string) =>
    createHash(algorithm).update(text).digest('hex'),

  AESEncryptionKey: {
    generate: async () => keyOf(randomBytes(32)),
    import: async (text: string, encoding: BufferEncoding) => keyOf(Buffer.from(text, encoding)),
  },
  AESSealedData: {fromCombined: (bytes: Uint8Array) => sealedOf(Buffer.from(bytes))},

  async aesEncryptAsync(plain: Uint8Array, key: {bytes: Buffer}) {
    const iv = randomBytes(IV_BYTES)
    const cipher = createCipheriv('aes-256-gcm', key.bytes, iv)
    return sealedOf(Buffer.concat([iv, cipher.update(plain), cipher.final(), cipher.getAuthTag()]))
  },
  async aesDecryptAsync({bytes}: {bytes: Buffer}, key: {bytes: Buffer}) {
    const decipher = createDecipheriv('aes-256-gcm', key.bytes, bytes.subarray(0, IV_BYTES))
    decipher.setAuthTag(bytes.subarray(-TAG_BYTES))
    const body = bytes.subarray(IV_BYTES, -TAG_BYTES)
    return Uint8Array.from(Buffer.concat([decipher.update(body), decipher.final()]))
  },
}
