/*
 * Runs the store against a simulated phone with a plain and a secure store, and looks into both
 * after each operation. Sessions are written through the store, or put into the plain store
 * directly to act as old data. Single failures are then injected to see what survives. The phone
 * is reset before each test, since both stores outlive the module.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import * as SecureStore from 'expo-secure-store'

import {phone} from '@/testing/doubles/phone'

import {keyValueStore} from './keyValueStore'

const TOKEN = 'token-rahasia'
// Larger than the secure store takes, and not only ASCII.
const CUSTOMER = JSON.stringify({token: TOKEN, name: 'Budi 🎮', bio: 'x'.repeat(5000)})

/**
 * Covers the three ways of storage: the token in the secure store, the record encrypted in the
 * plain store, and the language in clear.
 */
const signIn = () =>
  keyValueStore.setMany([
    ['TOKEN', TOKEN],
    ['CUSTOMER', CUSTOMER],
    ['LANGUAGE', 'EN'],
  ])
const readSession = (store = keyValueStore) => store.getMany(['TOKEN', 'CUSTOMER', 'LANGUAGE'])
const plainText = () => JSON.stringify([...phone.plainStore])

beforeEach(phone.reset)

test('a session survives a restart and never lies in the plain store in clear', async () => {
  await signIn()
  expect(plainText()).not.toMatch(/token-rahasia|Budi/)

  let restarted = keyValueStore
  // Loads the module a second time with fresh state, as a restart does, while the phone's stores
  // keep their content.
  jest.isolateModules(() => (restarted = jest.requireActual('./keyValueStore').keyValueStore))

  expect(await readSession(restarted)).toEqual([TOKEN, CUSTOMER, 'EN'])
  expect((await restarted.keys()).sort()).toEqual(['CUSTOMER', 'LANGUAGE', 'TOKEN'])
})

test('a session stored in clear by an earlier version is read and moved over', async () => {
  phone.plainStore.set('TOKEN', TOKEN).set('CUSTOMER', CUSTOMER)

  expect(await readSession()).toEqual([TOKEN, CUSTOMER, null])
  expect(plainText()).not.toContain(TOKEN)
  // The clear text is gone by now, so this read depends on the moved values.
  expect(await readSession()).toEqual([TOKEN, CUSTOMER, null])
})

test('an old token is not lost when the secure store refuses it', async () => {
  phone.plainStore.set('TOKEN', TOKEN)
  jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error('Keystore is locked'))

  expect(await keyValueStore.getMany(['TOKEN'])).toEqual([TOKEN])
  // The first read's move failed. The second works because the plain entry is removed only after
  // the secure store has accepted the token.
  expect(await keyValueStore.getMany(['TOKEN'])).toEqual([TOKEN])
})

test('a new token that the secure store refuses is not written in clear instead', async () => {
  // The single refusal hits the token: its write calls `setItemAsync` at once, while the record's
  // write first looks for its key.
  jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error('Keystore is locked'))

  await expect(signIn()).rejects.toThrow('Keystore is locked')
  expect(plainText()).not.toContain(TOKEN)
  // One failed step doesn't stop the others, so the record and the language are saved.
  expect(await readSession()).toEqual([null, CUSTOMER, 'EN'])
})

test.each([
  ['its key is gone', () => phone.secureStore.delete('CUSTOMER_KEY')],
  ['its key is another', () => phone.secureStore.set('CUSTOMER_KEY', '00'.repeat(32))],
  ['it is damaged', () => phone.plainStore.set('CUSTOMER', 'aes-gcm:%%%')],
])('the member record counts as absent when %s', async (_, damage) => {
  await signIn()
  damage()

  expect(await readSession()).toEqual([TOKEN, null, 'EN'])
})

test('a failed batch is read key by key', async () => {
  await signIn()
  // Only the batch fails; the reads of single keys that follow succeed.
  jest.mocked(AsyncStorage.multiGet).mockRejectedValueOnce(new Error('Row too big'))

  expect(await readSession()).toEqual([TOKEN, CUSTOMER, 'EN'])
})

test.each([
  ['removal', () => keyValueStore.removeMany(['TOKEN', 'CUSTOMER', 'LANGUAGE'])],
  ['clearing', () => keyValueStore.clear()],
])('a %s issued right after a write leaves nothing in either store', async (_, remove) => {
  // Neither call is awaited. The store's queue must run the write, the removal and then the read
  // in that order.
  void signIn()
  void remove()

  expect(await readSession()).toEqual([null, null, null])
  expect([...phone.plainStore, ...phone.secureStore]).toEqual([])
})
