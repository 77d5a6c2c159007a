/*
 * Checks the digest against a known value and against Node's own implementation.
 */
import {createHash} from 'node:crypto'

import {computeSha256} from './computeSha256'
import {sha256} from './sha256'

test('the phone gives lower-case hexadecimal', async () => {
  expect(await sha256('abc')).toBe(
    'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad',
  )
})

test("the browser's own sum is right at every length around a block's end, and beyond ASCII", () => {
  // Lengths 0 to 129 include 55 and 56, and 119 and 120, where the padding starts to need another
  // block.
  const texts = [...Array.from({length: 130}, (_, length) => 'x'.repeat(length)), 'Rp 5.000 é 🎮']
  expect(texts.map(computeSha256)).toEqual(
    texts.map(text => createHash('sha256').update(text).digest('hex')),
  )
})
