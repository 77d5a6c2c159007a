import AsyncStorage from '@react-native-async-storage/async-storage'
import {aesDecryptAsync, aesEncryptAsync, AESEncryptionKey, AESSealedData} from 'expo-crypto'
import * as SecureStore from 'expo-secure-store'

export const TOKEN = 'TOKEN'
const CUSTOMER = 'CUSTOMER'

const CUSTOMER_KEY = 'CUSTOMER_KEY'
const SEALED_PREFIX = 'aes-gcm:'

/** Reads and writes a value that is saved in encrypted form. */
export type Secret = {
  /** @param plain the text in `AsyncStorage`, encrypted or not */
  read(plain: string | null): Promise<string | null>
  write(value: string): Promise<void>
  /**
   * Deletes what `SecureStore` holds: the value or its encryption key. The caller deletes the entry
   * in `AsyncStorage`.
   */
  forget(): Promise<void>
}

/** Encrypts a value that an older version of the app has saved unencrypted. */
async function moveOver(secret: Secret, value: string) {
  // After a failure, the next read tries again.
  await secret.write(value).catch(() => {})
  return value
}

const token: Secret = {
  read: plain => (plain === null ? SecureStore.getItemAsync(TOKEN) : moveOver(token, plain)),
  async write(value) {
    await SecureStore.setItemAsync(TOKEN, value)
    await AsyncStorage.multiRemove([TOKEN])
  },
  forget: () => SecureStore.deleteItemAsync(TOKEN),
}

async function loadCustomerKey() {
  const encoded = await SecureStore.getItemAsync(CUSTOMER_KEY)
  return encoded === null ? null : AESEncryptionKey.import(encoded, 'hex')
}

async function createCustomerKey() {
  const key = await AESEncryptionKey.generate()
  await SecureStore.setItemAsync(CUSTOMER_KEY, await key.encoded('hex'))
  return key
}

const fromBase64 = (text: string) => Uint8Array.from(atob(text), letter => letter.charCodeAt(0))

/** The member's record can be too large for `SecureStore`, so only its encryption key is there. */
const customer: Secret = {
  async read(plain) {
    if (plain === null) return null
    if (!plain.startsWith(SEALED_PREFIX)) return moveOver(customer, plain)

    const key = await loadCustomerKey()
    if (!key) return null
    const sealed = AESSealedData.fromCombined(fromBase64(plain.slice(SEALED_PREFIX.length)))
    return new TextDecoder().decode(await aesDecryptAsync(sealed, key))
  },
  async write(value) {
    const key = (await loadCustomerKey().catch(() => null)) ?? (await createCustomerKey())
    const sealed = await aesEncryptAsync(new TextEncoder().encode(value), key)
    await AsyncStorage.multiSet([[CUSTOMER, SEALED_PREFIX + (await sealed.combined('base64'))]])
  },
  forget: () => SecureStore.deleteItemAsync(CUSTOMER_KEY),
}

export const secrets = new Map([
  [TOKEN, token],
  [CUSTOMER, customer],
])
